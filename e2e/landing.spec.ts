import type { Page } from '@playwright/test';
import { TEST_NOW } from '../src/testing/testNow';
import { expect, waitForNetworkIdle, test } from './app';

const MINUTE_MS = 60_000;
test.use({ as: 'marie', expectedErrors: /500|Simulated failure/ });

/** Pulls the page down with simulated touches. */
const pullDown = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', 300);
  await touch('touchMove', 450);
  await touch('touchMove', 600);
  await touch('touchEnd');
};
const getHeading = (page: Page) => page.getByRole('heading');

test('refreshes the landing page when the user returns after some minutes or pulls it down', async ({ page, api }) => {
  await page.goto('/');
  await expect(getHeading(page)).toHaveText('Live gameweek');
  // The tiles appear in the order of the response, without those that the app doesn't support.
  const tileTitles = ['Vexalo results', 'Manager watchlists', 'Leaderboards', 'Fantasy Atlas', 'Top scoring players'];
  const tileTops = await Promise.all(
    tileTitles.map(async (tileTitle) => (await page.getByText(tileTitle).first().boundingBox())?.y ?? 0),
  );
  expect(tileTops).toEqual(tileTops.toSorted((a, b) => a - b));

  const countRequests = () => api.requests('GET_LANDING_PAGE').length;
  const switchTabs = async () => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'GW Center' }).click();
  };
  await page.clock.setFixedTime(TEST_NOW + 4 * MINUTE_MS);
  await switchTabs();
  await page.waitForTimeout(200);
  expect(countRequests()).toBe(1);
  await page.clock.setFixedTime(TEST_NOW + 6 * MINUTE_MS);
  await switchTabs();
  await expect.poll(countRequests).toBe(2);

  await page.clock.setFixedTime(TEST_NOW + 7 * MINUTE_MS);
  await pullDown(page);
  await expect.poll(countRequests).toBe(3);
});

test('shows the cached page immediately after switching back to a gameweek', async ({ page, api }) => {
  await page.goto('/');
  await expect(page.getByText('Rivals')).toBeVisible();
  await page.getByRole('button', { name: 'Next gameweek' }).click();
  await expect(getHeading(page)).toHaveText('Next gameweek');
  await expect(page.getByText('Vexalo results')).toBeHidden();
  api.delay('*', 3000);
  await page.getByRole('button', { name: 'GW 60' }).click();
  await page.getByText('11-14 Dec 2026').click();
  await expect(page.getByText('Vexalo results')).toBeVisible({ timeout: 1000 });
  api.delay('*', 0);
  await expect(page.getByText('Rivals')).toBeVisible();
});

test('fits the list of gameweeks into a split screen', async ({ page }) => {
  await page.goto('/');
  await page.setViewportSize({ width: 390, height: 420 });
  await page.getByRole('button', { name: 'GW 59' }).click();
  const closeButton = page.getByRole('button', { name: 'Close' });
  await expect(closeButton).toBeInViewport({ ratio: 1 });
  // The top of the list stays in place when the split screen is resized.
  for (const height of [600, 420, 600, 420]) {
    await page.setViewportSize({ width: 390, height });
    await page.waitForTimeout(300);
    await expect.poll(async () => Math.round(((await closeButton.boundingBox())?.y ?? NaN) / 100)).toBe(0);
  }
});

test('loads the landing page on pull to refresh if the calendar failed to load at startup', async ({ page, api }) => {
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 99 });
  await page.goto('/');
  await expect(page.getByText('This page could not be loaded')).toBeVisible();
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 0 });
  await pullDown(page);
  await expect(page.getByText('Vexalo results')).toBeVisible();
});

test('shows the quarter of a live game at full size on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  const quarter = page.getByText('Q3', { exact: true }).first();
  await expect(quarter).toBeVisible();
  await waitForNetworkIdle(page);
  await expect(quarter).toHaveCSS('font-size', '10px');
});
