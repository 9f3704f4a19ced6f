import type { Page } from '@playwright/test';
import { TEST_NOW } from '../src/testing/testNow';
import { expect, settled, test } from './app';

const MINUTES = 60_000;
test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

/** A finger takes hold of the page and moves down. */
const pullDown = async (page: Page) => {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', 300);
  await touch('touchMove', 450);
  await touch('touchMove', 600);
  await touch('touchEnd');
};
const title = (page: Page) => page.getByRole('heading');

test('the landing page stays fresh while one comes and goes', async ({ page, api }) => {
  await page.goto('/');
  await expect(title(page)).toHaveText('Live gameweek');
  // In the server's order, less what the app does not know.
  const tiles = ['Vexalo results', 'Manager watchlists', 'Leaderboards', 'Fantasy Atlas', 'Top scoring players'];
  const places = await Promise.all(
    tiles.map(async (tile) => (await page.getByText(tile).first().boundingBox())?.y ?? 0),
  );
  expect(places).toEqual(places.toSorted((a, b) => a - b));

  const asked = () => api.requests('GET_LANDING_PAGE').length;
  const comeBack = async () => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'GW Center' }).click();
  };
  await page.clock.setFixedTime(TEST_NOW + 4 * MINUTES);
  await comeBack();
  await page.waitForTimeout(200);
  expect(asked()).toBe(1);
  await page.clock.setFixedTime(TEST_NOW + 6 * MINUTES);
  await comeBack();
  await expect.poll(asked).toBe(2);

  await page.clock.setFixedTime(TEST_NOW + 7 * MINUTES);
  await pullDown(page);
  await expect.poll(asked).toBe(3);
});

test('another gameweek and back: the last known page is there at once', async ({ page, api }) => {
  await page.goto('/');
  await expect(page.getByText('Rivals')).toBeVisible();
  await page.getByRole('button', { name: 'Next gameweek' }).click();
  await expect(title(page)).toHaveText('Next gameweek');
  await expect(page.getByText('Vexalo results')).toBeHidden();
  api.delay('*', 3000);
  await page.getByRole('button', { name: 'GW 60' }).click();
  await page.getByText('11-14 Dec 2026').click();
  await expect(page.getByText('Vexalo results')).toBeVisible({ timeout: 1000 });
  api.delay('*', 0);
  await expect(page.getByText('Rivals')).toBeVisible();
});

test('the list of gameweeks is no taller than a divided screen', async ({ page }) => {
  await page.goto('/');
  await page.setViewportSize({ width: 390, height: 420 });
  await page.getByRole('button', { name: 'GW 59' }).click();
  const close = page.getByRole('button', { name: 'Close' });
  await expect(close).toBeInViewport({ ratio: 1 });
  // Its top stays there while the other half gets smaller and larger.
  for (const height of [600, 420, 600, 420]) {
    await page.setViewportSize({ width: 390, height });
    await page.waitForTimeout(300);
    await expect.poll(async () => Math.round(((await close.boundingBox())?.y ?? NaN) / 100)).toBe(0);
  }
});

test('a start without a calendar leaves a page that can be pulled down', async ({ page, api }) => {
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 99 });
  await page.goto('/');
  await expect(page.getByText('This page could not be loaded')).toBeVisible();
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 0 });
  await pullDown(page);
  await expect(page.getByText('Vexalo results')).toBeVisible();
});

test('a small phone shows the quarter of a live game as large as others do', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  const quarter = page.getByText('Q3', { exact: true }).first();
  await expect(quarter).toBeVisible();
  await settled(page);
  await expect(quarter).toHaveCSS('font-size', '10px');
});
