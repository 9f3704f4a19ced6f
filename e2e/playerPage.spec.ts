import type { Page } from '@playwright/test';
import { expect, waitForNetworkIdle, test } from './app';
import { createLeaveForHours } from './createLeaveForHours';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Simulated failure/ });

const PLAYER = { id: 'p00005', name: 'Riku Fujokabe' };
const BASKETBALL_PLAYER = { id: 'p02004', name: 'Callum Fenvsby' };
const OTHER_PLAYERS_CARD_ID = '0x0008d1810020';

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
/** Returns the last matching button, because covered screens stay in the DOM before the visible one. */
const getTopButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

test("keeps a player's page unchanged while another player is opened above it", async ({ page }) => {
  await openPlayer(page);
  // West of Greenwich, the date of birth must not become the day before.
  await expect(page.getByText('Born on 07/07/1990')).toBeVisible();
  const rareOption = page.getByRole('radio', { name: 'Rare' });
  await rareOption.click();
  await getTopButton(page, 'View more games').click();
  await expect(page.getByRole('heading', { name: 'Next games' })).toBeVisible();
  await getTopButton(page, 'Close').click();

  await openRoute(page, 'Card', { cardId: OTHER_PLAYERS_CARD_ID });
  await getTopButton(page, 'View player info').click();
  const firstPlayer = page.getByRole('heading', { name: PLAYER.name }).first();
  await expect(firstPlayer).toBeHidden();
  await expect(rareOption).not.toBeChecked();
  await getTopButton(page, 'Back').click();
  await expect(firstPlayer).toBeVisible();
  await expect(rareOption).toBeChecked();
});

test.describe('after a time zone change', () => {
  test.use({ timezoneId: '', expectedErrors: /401/ }); // the access token expires in the meantime

  test("keeps a player's page and an unfinished price alert", async ({ page, api }) => {
    const leaveForHours = await createLeaveForHours(page, api, 'America/New_York');
    await openPlayer(page);
    const rareOption = page.getByRole('radio', { name: 'Rare' });
    await rareOption.click();
    await leaveForHours(1, 'Europe/Paris');
    await expect(rareOption).toBeChecked();
    await page.getByRole('tab', { name: 'Scores' }).click();
    await expect(page.getByText('Average score')).toBeVisible();

    await openRoute(page, 'CreatePriceAlertModal', { playerId: PLAYER.id, playerName: PLAYER.name });
    await getTopButton(page, 'Enable market notifications').click();
    const conditionSwitch = page.getByRole('switch', { name: 'Below latest valuation' });
    await conditionSwitch.click();
    await leaveForHours(1, 'Asia/Tokyo');
    await expect(conditionSwitch).toBeChecked();
  });
});

test("creates a watchlist for the player's sport, and returns to the player", async ({ page }) => {
  await openPlayer(page, BASKETBALL_PLAYER);
  await page.getByRole('switch', { name: 'Favorite' }).last().click();
  await getTopButton(page, 'New watchlist').click();
  await page.getByPlaceholder('Watchlist name').fill('Reserves');
  await getTopButton(page, 'Create').click();
  await expect(page.getByText('1 player · Vexalo basketball')).toBeVisible();
  const playerHeading = page.getByRole('heading', { name: BASKETBALL_PLAYER.name }).first();
  await page.goBack(); // the browser's back button must work as well, here and below
  await expect(playerHeading).toBeVisible();
  await page.goBack();
  await expect(playerHeading).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Market', selected: true })).toBeVisible();
});

test('shows no filters or empty states until the player has loaded', async ({ page }) => {
  let releaseRequests = () => {};
  const requestsReleased = new Promise<void>((resolve) => (releaseRequests = resolve));
  await page.route(new RegExp(PLAYER.id), async (route) => {
    await requestsReleased;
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
  releaseRequests();
  await expect(page.getByText(`Limited cards of ${PLAYER.name}`)).toBeVisible();
});

test('stays on the tab when swiping along the price graph, and scrolls when swiping up', async ({ page }) => {
  await openPlayer(page);
  const priceTab = page.getByRole('tab', { name: 'Price', exact: true });
  await priceTab.click();
  const graphTitle = page.getByText(`Limited cards of ${PLAYER.name}`);
  await graphTitle.scrollIntoViewIfNeeded();
  const y = ((await graphTitle.boundingBox())?.y ?? 0) + 100;
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 320, y });
  for (let x = 300; x > 60; x -= 20) {
    await touch('touchMove', { x, y });
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
  await page.waitForTimeout(1000); // a swipe selects a tab with a delay
  await expect(priceTab).toHaveAttribute('aria-selected', 'true');

  await touch('touchStart', { x: 200, y });
  for (let distance = 20; distance <= 200; distance += 20) await touch('touchMove', { x: 200, y: y - distance });
  await touch('touchEnd');
  await expect.poll(async () => (await graphTitle.boundingBox())?.y).toBeLessThan(y - 150);
});

test('preselects auctions for a price alert that is created from the live market', async ({ page }) => {
  await openPlayer(page);
  await page.getByRole('tab', { name: 'Live market' }).click();
  await waitForNetworkIdle(page); // Until the auctions have loaded, the last switch is the one in the header.
  await page.getByRole('switch', { name: 'Notifications' }).last().click();
  await getTopButton(page, 'Enable market notifications').click();
  await getTopButton(page, 'Create a new price alert').click();
  await expect(page.getByRole('radio', { name: 'Auctions' }).last()).toBeChecked();
});

test("creates and deletes a player's price alerts, and restores them after deleting all", async ({ page, api }) => {
  await openPlayer(page);
  const notificationSwitch = page.getByRole('switch', { name: 'Notifications' }).last();
  const getHeading = (text: string) => page.getByRole('heading', { name: text, exact: true });
  await notificationSwitch.click();
  await expect(getHeading('2 alerts for this player')).toBeVisible();
  await page.getByRole('button', { name: 'More options' }).last().click();
  await getTopButton(page, 'Delete').click();
  await expect(getHeading('1 alert for this player')).toBeVisible();

  await getTopButton(page, 'Enable market notifications').click();
  await getTopButton(page, 'Create a new price alert').click();
  await expect(getTopButton(page, 'Create')).toBeDisabled();
  await page.getByRole('switch', { name: 'Below latest valuation' }).click();
  api.fault('POST_CREATE_PRICE_ALERT_ENDPOINT', '500');
  await getTopButton(page, 'Create').click();
  await expect(page.getByText('Save failed')).toBeVisible();
  // Waits for the message during the click, because it may disappear before a slow click has finished.
  const messageExpectation = expect(page.getByText('Player price alert created.')).toBeVisible();
  await Promise.all([messageExpectation, getTopButton(page, 'Create').click()]);
  await notificationSwitch.click();
  await expect(getHeading('2 alerts for this player')).toBeVisible();

  await openRoute(page, 'ConfirmDeleteAllPriceAlerts', {});
  // Until this bottom sheet has opened, the last "Delete all" button belongs to the one below.
  await expect(page.getByRole('heading', { name: 'Confirm deletion?' })).toBeVisible();
  await getTopButton(page, 'Delete all').click();
  await expect(getHeading('No alerts for this player')).toBeVisible();
  await getTopButton(page, 'Undo').click();
  await expect(getHeading('2 alerts for this player')).toBeVisible();

  await getTopButton(page, 'Delete all').click();
  await expect(page.getByText(`remove all price alerts for ${PLAYER.name}?`)).toBeVisible();
  await getTopButton(page, 'Delete all').click();
  await expect(getHeading('No alerts for this player')).toBeVisible();
  await expect(getTopButton(page, 'Delete all')).toBeHidden();
  await getTopButton(page, 'Close').click();
  await expect(notificationSwitch).not.toBeChecked();
});
