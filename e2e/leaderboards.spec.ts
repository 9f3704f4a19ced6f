import { TEST_NOW } from '../src/testing/testNow';
import { expect, test } from './app';

test.use({ as: 'marie' });

test('from the landing page to a tournament’s ranking, and on to that of the month', async ({ page, api }) => {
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

test('back from a rival’s lineups, the ranking tells the newest scores too', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('link', { name: /^Leaderboards/ }).click();
  const rival = page.getByRole('link', { name: /total points/ }).first();
  const before = await rival.textContent();
  await rival.click();
  await expect(page.getByRole('heading', { name: /^Lineups : / })).toBeVisible();
  const later = 3 * 60_000;
  api.advance(later);
  await page.clock.setFixedTime(TEST_NOW + later);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(rival).not.toHaveText(before ?? '');
});
