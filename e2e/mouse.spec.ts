import { TEST_NOW } from '../src/testing/testNow';
import { expect, test } from './app';

test.use({ as: 'marie' });

test('a mouse that drags a sheet away by one of its rows does not press it', async ({ page }) => {
  await page.goto('/');
  const heading = page.getByRole('heading', { name: 'Live gameweek' });
  await heading.waitFor();
  await page.getByRole('button', { name: /^GW \d+/ }).click();
  await page.getByText('Past', { exact: true }).first().hover();
  await page.mouse.down();
  await page.mouse.move(200, 840, { steps: 20 });
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Select a gameweek' })).toHaveCount(0);
  await expect(heading).toBeVisible();
});

test('a mouse draws a row along', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  const last = page.getByRole('button', { name: 'Accounting' });
  await expect(last).not.toBeInViewport();
  await page.getByRole('button', { name: 'Gallery management' }).hover();
  await page.mouse.down();
  await page.mouse.move(20, 250, { steps: 20 });
  await page.mouse.up();
  await expect(last).toBeInViewport();
});

test('a mouse turns one page, also when it is not drawn far', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page
    .getByRole('button', { name: /^Global All Star Limited, / })
    .first()
    .click();
  await page.getByRole('button', { name: 'Edit' }).waitFor();
  const draw = async (from: number, to: number) => {
    await page.mouse.move(from, 450);
    await page.mouse.down();
    await page.mouse.move(to, 450, { steps: 20 });
    await page.mouse.up();
  };
  const second = page.getByText('Reward pool');
  await draw(300, 150);
  await expect(second).toBeInViewport();
  await draw(20, 370);
  await draw(370, -250); // in a wide window the hand goes on beside the app
  await expect(second).toBeInViewport();
});

test('a mouse pulls a page down to load it anew', async ({ page, api }) => {
  await page.goto('/');
  await page.getByText('Vexalo results').hover();
  await page.clock.setFixedTime(TEST_NOW + 60_000);
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 20 });
  await page.mouse.up();
  await expect.poll(() => api.requests('GET_LANDING_PAGE').length).toBe(2);
});
