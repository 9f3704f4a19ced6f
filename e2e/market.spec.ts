import type { Page } from '@playwright/test';
import { TEST_NOW } from '../src/testing/testNow';
import { expect, settled, test } from './app';

test.use({ as: 'marie' });

/** How far the list is scrolled. */
const getHidden = (page: Page) =>
  page.evaluate(() => Math.max(...[...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)));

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

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('one press leads from far down to the first auction', async ({ page }) => {
    await page.goto('/');
    const tab = page.getByRole('tab', { name: 'Market' });
    await tab.click();
    await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
    await page.mouse.move(200, 500);
    for (const end of [3000, 8000]) {
      await page.mouse.wheel(0, 20_000);
      await expect.poll(() => getHidden(page)).toBeGreaterThan(end);
      await settled(page);
    }
    await tab.click();
    await expect.poll(() => getHidden(page)).toBe(0);
  });
});

test('the auctions stay fresh while the manager looks at them', async ({ page, api }) => {
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
  const asked = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  await page.clock.runFor(46_000);
  await expect.poll(asked).toBe(2);

  await page.getByRole('button', { name: 'Filters' }).click();
  await expect(page.getByRole('heading', { name: 'Auctions filters' })).toBeVisible();
  await page.clock.runFor(90_000);
  expect(asked()).toBe(2);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(asked).toBe(3);
});

test('whoever waits at the top of the offers sees each new one', async ({ page, api }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('tab', { name: 'Live offers' }).click();
  await expect(page.getByText('Floor', { exact: true }).first()).toBeVisible();
  const asked = () => api.requests('POST_FILTERED_OFFERS_ENDPOINT').length;
  const refresh = async (times: number) => {
    api.advance(90_000);
    await page.clock.runFor(46_000);
    await expect.poll(asked).toBe(times);
    await page.clock.runFor(1000);
  };
  for (const times of [2, 3, 4]) {
    await refresh(times);
    expect(await getHidden(page)).toBe(0);
  }

  // A little further down, what he reads stays where it is.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 60);
  await expect.poll(() => getHidden(page)).toBe(60);
  await page.clock.runFor(1000);
  await refresh(5);
  expect(await getHidden(page)).toBeGreaterThan(60);
});

test('a filter changes the list, and is kept as a preset', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const results = page.getByText(/^\d+ results$/);
  const before = await results.textContent();
  await page.getByText('Goalkeeper', { exact: true }).click();
  await expect(results).not.toHaveText(before ?? '');

  await page.getByRole('button', { name: 'Save as' }).click();
  await page.getByRole('textbox', { name: 'New preset' }).fill('Keepers');
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  const preset = page.getByRole('button', { name: /^Keepers/ });
  await expect(preset).toHaveText('Keepers');

  const goalkeepers = await results.textContent();
  await page.getByRole('button', { name: 'Reset' }).first().click();
  await expect(results).not.toHaveText(goalkeepers ?? '');
  await page.getByRole('button', { name: 'No preset selected' }).click();
  await page.getByText('Keepers', { exact: true }).click();
  await expect(results).toHaveText(goalkeepers ?? '');
  await page.getByText('Defender', { exact: true }).click();
  await page.getByRole('button', { name: 'Reset' }).last().dblclick(); // "Delete" comes in its place
  await expect(preset).toHaveText('Keepers');
  await expect(results).toHaveText(goalkeepers ?? '');

  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(preset).toBeHidden();
  await page.getByRole('button', { name: 'No preset selected' }).click();
  await expect(page.getByText('Cheap keepers')).toBeVisible();
  await expect(page.getByText('Keepers', { exact: true })).toBeHidden();
});
