import type { Page } from '@playwright/test';
import { TEST_NOW } from '../src/testing/testNow';
import { expect, waitForNetworkIdle, test } from './app';

test.use({ as: 'marie' });

/** Returns the scroll position of the list, which is the largest one on the page. */
const getScrollTop = (page: Page) =>
  page.evaluate(() => Math.max(...[...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)));

test('loads auctions, loads more on scroll, and opens one', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  const countRequests = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  const cards = page.getByText('Floor', { exact: true });
  await expect(cards.first()).toBeVisible();
  expect(countRequests()).toBe(1);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(countRequests()).toBe(2);
  }).toPass();
  await cards.last().click();
  await expect(page.getByText('Auction bids')).toBeVisible();
});

test.describe('with animations', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('scrolls back to the first auction when the tab is tapped again', async ({ page }) => {
    await page.goto('/');
    const marketTab = page.getByRole('tab', { name: 'Market' });
    await marketTab.click();
    await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
    await page.mouse.move(200, 500);
    for (const minScrollTop of [3000, 8000]) {
      await page.mouse.wheel(0, 20_000);
      await expect.poll(() => getScrollTop(page)).toBeGreaterThan(minScrollTop);
      await waitForNetworkIdle(page);
    }
    await marketTab.click();
    await expect.poll(() => getScrollTop(page)).toBe(0);
  });
});

test('refreshes the auctions while they are visible', async ({ page, api }) => {
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
  const countRequests = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  await page.clock.runFor(46_000);
  await expect.poll(countRequests).toBe(2);

  await page.getByRole('button', { name: 'Filters' }).click();
  await expect(page.getByRole('heading', { name: 'Auctions filters' })).toBeVisible();
  await page.clock.runFor(90_000);
  expect(countRequests()).toBe(2);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(countRequests).toBe(3);
});

test('shows new offers while the user is at the top of the list', async ({ page, api }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('tab', { name: 'Live offers' }).click();
  await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
  const countRequests = () => api.requests('POST_FILTERED_OFFERS_ENDPOINT').length;
  const refresh = async (requestCount: number) => {
    api.advance(90_000);
    await page.clock.runFor(46_000);
    await expect.poll(countRequests).toBe(requestCount);
    await page.clock.runFor(1000);
  };
  for (const requestCount of [2, 3, 4]) {
    await refresh(requestCount);
    expect(await getScrollTop(page)).toBe(0);
  }

  // After scrolling down a little, the visible offers stay in place.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 60);
  await expect.poll(() => getScrollTop(page)).toBe(60);
  await page.clock.runFor(1000);
  await refresh(5);
  expect(await getScrollTop(page)).toBeGreaterThan(60);
});

test('keeps the visible auctions in place while others end', async ({ page, api }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
  await page.mouse.move(200, 500);
  for (const scrollTop of [500, 1000, 1500, 2000, 2500]) {
    await page.mouse.wheel(0, 500);
    await expect.poll(() => getScrollTop(page)).toBe(scrollTop);
  }
  await page.clock.runFor(1000);
  api.advance(160_000);
  await page.clock.runFor(45_000);
  await expect.poll(() => getScrollTop(page)).toBeLessThan(2500);
});

test('filters the auctions, and saves the filters as a preset', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const resultCount = page.getByText(/^\d+ results$/);
  const initialCount = await resultCount.textContent();
  await page.getByText('Goalkeeper', { exact: true }).click();
  await expect(resultCount).not.toHaveText(initialCount ?? '');

  await page.getByRole('button', { name: 'Save as' }).click();
  await page.getByRole('textbox', { name: 'New preset' }).fill('Keepers');
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  const preset = page.getByRole('button', { name: /^Keepers/ });
  await expect(preset).toHaveText('Keepers');

  const goalkeeperCount = await resultCount.textContent();
  await page.getByRole('button', { name: 'Reset' }).first().click();
  await expect(resultCount).not.toHaveText(goalkeeperCount ?? '');
  await page.getByRole('button', { name: 'No preset selected' }).click();
  await page.getByText('Keepers', { exact: true }).click();
  await expect(resultCount).toHaveText(goalkeeperCount ?? '');
  await page.getByText('Defender', { exact: true }).click();
  // "Delete" replaces "Reset" and must ignore the second click.
  await page.getByRole('button', { name: 'Reset' }).last().dblclick();
  await expect(preset).toHaveText('Keepers');
  await expect(resultCount).toHaveText(goalkeeperCount ?? '');

  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(preset).toBeHidden();
  await page.getByRole('button', { name: 'No preset selected' }).click();
  await expect(page.getByText('Cheap keepers')).toBeVisible();
  await expect(page.getByText('Keepers', { exact: true })).toBeHidden();
});
