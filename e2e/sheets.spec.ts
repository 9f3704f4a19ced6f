import { TEST_NOW } from '../src/testing/testNow';
import { expect, settled, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie' });

test('a sheet that a finger throws away while it comes up is gone', async ({ page }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('Live gameweek');
  await settled(page); // time jumps, and what is still asked for would be given up
  await page.clock.pauseAt(TEST_NOW + 60_000);
  await openRoute(page, 'Card', { cardId: '0x0008d1810020' });
  const close = page.getByLabel('Close');
  let y = 0;
  await expect(async () => {
    await page.clock.runFor(16);
    y = (await close.boundingBox({ timeout: 100 }))?.y ?? NaN;
    expect(y).toBeLessThan(400);
  }).toPass({ intervals: [0] });
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 200, y: y + 12 });
  for (let down = 75; down <= 300; down += 75) {
    await touch('touchMove', { x: 200, y: y + 12 + down });
    await page.clock.runFor(16);
  }
  await touch('touchEnd');
  await page.clock.resume();
  await expect(close).toHaveCount(0);
});

test.describe('at a desk', () => {
  test.use({ isMobile: false, hasTouch: false });

  test('what stands at the foot of an open sheet stays in reach while the window gets lower', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('heading', { name: 'Live gameweek' }).waitFor();
    await openRoute(page, 'Card', { cardId: '0x0008d1810020' });
    const foot = page.getByRole('button', { name: 'View card on Vexalo' });
    await expect(foot).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(3000); // one that still moves follows by itself
    await page.setViewportSize({ width: 390, height: 600 });
    await page.waitForTimeout(1000); // on its way it is in reach
    await expect(foot).toBeInViewport({ ratio: 1 });
  });
});
