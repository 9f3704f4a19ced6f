import { expect, test } from './app';

test.use({ as: 'marie' });

test('the auctions load, load more, and open', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  const asked = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  const cards = page.getByText('Floor', { exact: true });
  await expect(cards.first()).toBeVisible();
  expect(asked()).toBe(1);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(asked()).toBe(2);
  }).toPass();
  await cards.last().click();
  await expect(page.getByText('Auction bids')).toBeVisible();
});
