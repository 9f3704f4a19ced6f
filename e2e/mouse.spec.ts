import { TEST_NOW } from '../src/testing/testNow';
import { expect, test } from './app';

test.use({ as: 'marie' });

test("doesn't select a row when its bottom sheet is dragged closed with the mouse", async ({ page }) => {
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

test('scrolls a horizontal list by dragging it with the mouse', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  const lastButton = page.getByRole('button', { name: 'Accounting' });
  await expect(lastButton).not.toBeInViewport();
  await page.getByRole('button', { name: 'Gallery management' }).hover();
  await page.mouse.down();
  await page.mouse.move(20, 250, { steps: 20 });
  await page.mouse.up();
  await expect(lastButton).toBeInViewport();
});

test('moves by one page per drag, no matter how far the mouse is moved', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page
    .getByRole('button', { name: /^Global All Star Limited, / })
    .first()
    .click();
  await page.getByRole('button', { name: 'Edit' }).waitFor();
  const y = 406; // next to the cards, where a drag could select text
  const drag = async (from: number, to: number) => {
    await page.mouse.move(from, y);
    await page.mouse.down();
    await page.mouse.move(to, y, { steps: 20 });
    await page.mouse.up();
  };
  const secondPage = page.getByText('Reward pool');
  await drag(300, 150);
  await expect(secondPage).toBeInViewport();
  await drag(20, 370);
  await drag(370, -250); // in a wide window, the mouse can leave the app
  await expect(secondPage).toBeInViewport();
});

test('refreshes a page by pulling it down with the mouse', async ({ page, api }) => {
  await page.goto('/');
  await page.getByText('Vexalo results').hover();
  await page.clock.setFixedTime(TEST_NOW + 60_000);
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 20 });
  await page.mouse.up();
  await expect.poll(() => api.requests('GET_LANDING_PAGE').length).toBe(2);
});
