import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { prepareLeaving } from './leaveApp';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Asked to fail/ });

const PLAYER = { id: 'p00005', name: 'Riku Fujokabe' };
const BASKETBALL_PLAYER = { id: 'p02004', name: 'Callum Fenvsby' };
/** A card of another player. */
const CARD = '0x0008d1810020';

const goToPlayer = async (page: Page, id: string) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  const params = { screen: 'SelectedPlayer', params: { id } };
  await openRoute(page, 'BottomTabNavigator', { screen: 'MarketNavigator', params });
};
const openPlayer = async (page: Page, { id, name } = PLAYER) => {
  await goToPlayer(page, id);
  await expect(page.getByRole('heading', { name }).first()).toBeVisible();
};
/** What lies below a sheet can still be found: the topmost comes last. */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

test('another player opens above the first, whose page is as it was on the way back', async ({ page }) => {
  await openPlayer(page);
  await expect(page.getByText('Born on 07/07/1990')).toBeVisible(); // a day is the same west of Greenwich
  const rare = page.getByRole('radio', { name: 'Rare' });
  await rare.click();
  await button(page, 'View more games').click();
  await expect(page.getByRole('heading', { name: 'Next games' })).toBeVisible();
  await button(page, 'Close').click();

  await openRoute(page, 'Card', { cardId: CARD });
  await button(page, 'View player info').click();
  const first = page.getByRole('heading', { name: PLAYER.name }).first();
  await expect(first).toBeHidden();
  await expect(rare).not.toBeChecked();
  await button(page, 'Back').click();
  await expect(first).toBeVisible();
  await expect(rare).toBeChecked();
});

test.describe('after a flight', () => {
  test.use({ timezoneId: '', expectedErrors: /401/ }); // a sign-in is renewed after some time

  test('a player’s page is as it was, and so is a price alert that one was making', async ({ page, api }) => {
    const leave = await prepareLeaving(page, api, 'America/New_York');
    await openPlayer(page);
    const rare = page.getByRole('radio', { name: 'Rare' });
    await rare.click();
    await leave(1, 'Europe/Paris');
    await expect(rare).toBeChecked();
    await page.getByRole('tab', { name: 'Scores' }).click();
    await expect(page.getByText('Average score')).toBeVisible();

    await openRoute(page, 'CreatePriceAlertModal', { playerId: PLAYER.id, playerName: PLAYER.name });
    await button(page, 'Enable market notifications').click();
    const condition = page.getByRole('switch', { name: 'Below latest valuation' });
    await condition.click();
    await leave(1, 'Asia/Tokyo');
    await expect(condition).toBeChecked();
  });
});

test('a new watchlist takes the player’s sport, and opens above his page', async ({ page }) => {
  await openPlayer(page, BASKETBALL_PLAYER);
  await page.getByRole('switch', { name: 'Favorite' }).last().click();
  await button(page, 'New watchlist').click();
  await page.getByPlaceholder('Watchlist name').fill('Reserves');
  await button(page, 'Create').click();
  await expect(page.getByText('1 player · Vexalo basketball')).toBeVisible();
  const player = page.getByRole('heading', { name: BASKETBALL_PLAYER.name }).first();
  await page.goBack(); // the browser's own "back" goes the same way, here and below
  await expect(player).toBeVisible();
  await page.goBack();
  await expect(player).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Market', selected: true })).toBeVisible();
});

test('until a player is known, his page waits: it claims nothing, and lets nothing be chosen', async ({ page }) => {
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  await page.route(new RegExp(PLAYER.id), async (route) => {
    await released;
    await route.continue();
  });
  await goToPlayer(page, PLAYER.id);
  for (const name of ['Scores', 'Similar players', 'Price']) {
    await page.getByRole('tab', { name, exact: true }).click();
    await expect(page.getByRole('tab', { name, exact: true, selected: true })).toBeVisible();
    await expect(page.getByRole('radio').or(page.getByRole('button', { name: 'Filters' }))).toHaveCount(0);
  }
  await expect(page.getByRole('heading', { name: 'Price graph' })).toBeVisible();
  await expect(page.getByText(/No transactions found|Limited cards of/)).toHaveCount(0);
  release();
  await expect(page.getByText(`Limited cards of ${PLAYER.name}`)).toBeVisible();
});

test('a finger along the price graph turns no page, and upwards it scrolls this one', async ({ page }) => {
  await openPlayer(page);
  const tab = page.getByRole('tab', { name: 'Price', exact: true });
  await tab.click();
  const title = page.getByText(`Limited cards of ${PLAYER.name}`);
  await title.scrollIntoViewIfNeeded();
  const y = ((await title.boundingBox())?.y ?? 0) + 100;
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 320, y });
  for (let x = 300; x > 60; x -= 20) {
    await touch('touchMove', { x, y });
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
  await page.waitForTimeout(1000); // a tab is marked late after a swipe
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  await touch('touchStart', { x: 200, y });
  for (let up = 20; up <= 200; up += 20) await touch('touchMove', { x: 200, y: y - up });
  await touch('touchEnd');
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(y - 150);
});

test('at an auction, one more alert begins as one on auctions', async ({ page }) => {
  await openPlayer(page);
  await page.getByRole('tab', { name: 'Live market' }).click();
  await page.getByRole('switch', { name: 'Notifications' }).last().click();
  await button(page, 'Enable market notifications').click();
  await button(page, 'Create a new price alert').click();
  await expect(page.getByRole('radio', { name: 'Auctions' }).last()).toBeChecked();
});

test('alerts on a player are made and deleted; those that went all at once come back', async ({ page, api }) => {
  await openPlayer(page);
  const bell = page.getByRole('switch', { name: 'Notifications' }).last();
  const count = (text: string) => page.getByRole('heading', { name: text, exact: true });
  await bell.click();
  await expect(count('2 alerts for this player')).toBeVisible();
  await page.getByRole('button', { name: 'More options' }).last().click();
  await button(page, 'Delete').click();
  await expect(count('1 alert for this player')).toBeVisible();

  await button(page, 'Enable market notifications').click();
  await button(page, 'Create a new price alert').click();
  await expect(button(page, 'Create')).toBeDisabled();
  await page.getByRole('switch', { name: 'Below latest valuation' }).click();
  api.fault('POST_CREATE_PRICE_ALERT_ENDPOINT', '500');
  await button(page, 'Create').click();
  await expect(page.getByText('Save failed')).toBeVisible();
  // It is shown for a moment only: a slow click would end after it.
  const told = expect(page.getByText('Player price alert created.')).toBeVisible();
  await Promise.all([told, button(page, 'Create').click()]);
  await bell.click();
  await expect(count('2 alerts for this player')).toBeVisible();

  await openRoute(page, 'ConfirmDeleteAllPriceAlerts', {});
  // Until it has come up, the last such button is that of the sheet below.
  await expect(page.getByRole('heading', { name: 'Confirm deletion?' })).toBeVisible();
  await button(page, 'Delete all').click();
  await expect(count('No alerts for this player')).toBeVisible();
  await button(page, 'Undo').click();
  await expect(count('2 alerts for this player')).toBeVisible();

  await button(page, 'Delete all').click();
  await expect(page.getByText(`remove all price alerts for ${PLAYER.name}?`)).toBeVisible();
  await button(page, 'Delete all').click();
  await expect(count('No alerts for this player')).toBeVisible();
  await expect(button(page, 'Delete all')).toBeHidden();
  await button(page, 'Close').click();
  await expect(bell).not.toBeChecked();
});
