import { TEST_NOW } from '../src/testing/testNow';
import { expect, waitForNetworkIdle, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie' });

test('closes a bottom sheet that is swiped away while it opens', async ({ page }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('Live gameweek');
  await waitForNetworkIdle(page); // pending requests would time out when the clock jumps
  await page.clock.pauseAt(TEST_NOW + 60_000);
  await openRoute(page, 'Card', { cardId: '0x0008d1810020' });
  const closeButton = page.getByLabel('Close');
  let y = 0;
  await expect(async () => {
    await page.clock.runFor(16);
    y = (await closeButton.boundingBox({ timeout: 100 }))?.y ?? NaN;
    expect(y).toBeLessThan(400);
  }).toPass({ intervals: [0] });
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 200, y: y + 12 });
  for (let distance = 75; distance <= 300; distance += 75) {
    await touch('touchMove', { x: 200, y: y + 12 + distance });
    await page.clock.runFor(16);
  }
  await touch('touchEnd');
  await page.clock.resume();
  await expect(closeButton).toHaveCount(0);
});

test.describe('on a desktop', () => {
  test.use({ isMobile: false, hasTouch: false });

  test('keeps the footer of an open bottom sheet visible when the window gets smaller', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('heading', { name: 'Live gameweek' }).waitFor();
    await openRoute(page, 'Card', { cardId: '0x0008d1810020' });
    const footerButton = page.getByRole('button', { name: 'View card on Vexalo' });
    await expect(footerButton).toBeInViewport({ ratio: 1 });
    // Waits until the bottom sheet has opened, because it adapts to any window size before that.
    await page.waitForTimeout(3000);
    await page.setViewportSize({ width: 390, height: 600 });
    // Waits until the bottom sheet has stopped moving, because the button is always visible before that.
    await page.waitForTimeout(1000);
    await expect(footerButton).toBeInViewport({ ratio: 1 });
  });
});
