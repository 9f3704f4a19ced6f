import { TEST_NOW } from '../src/testing/testNow';
import { expect, test } from './app';

test.use({ as: 'marie' });

test("opens the monthly leaderboard, and loads more of the tournament's ranking on scroll", async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('link', { name: /^Leaderboards/ }).click();
  await page.getByRole('button', { name: 'View' }).click();
  await expect(page.getByText('Leaderboard 27% complete')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('#4', { exact: true })).toBeVisible();
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(api.requests('POST_VX5_RANKINGS_ENDPOINT').length).toBeGreaterThan(1);
  }).toPass();
});

test("updates the ranking after returning from a rival's lineups", async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('link', { name: /^Leaderboards/ }).click();
  const rivalLink = page.getByRole('link', { name: /total points/ }).first();
  const initialText = await rivalLink.textContent();
  await rivalLink.click();
  await expect(page.getByRole('heading', { name: /^Lineups : / })).toBeVisible();
  const elapsedMs = 3 * 60_000;
  api.advance(elapsedMs);
  await page.clock.setFixedTime(TEST_NOW + elapsedMs);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(rivalLink).not.toHaveText(initialText ?? '');
});
