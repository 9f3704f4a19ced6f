import type { Page } from '@playwright/test';
import { expect, waitForNetworkIdle, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Simulated failure/ });

test('finds, follows and pins a community watchlist, and shows an error when following fails', async ({
  page,
  api,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('tab', { name: 'Players watchlists' }).click();
  await expect(page.getByText('Midweek rotation')).toBeVisible();
  await page.getByRole('radio', { name: 'Community' }).click();
  const searchField = page.getByRole('searchbox', { name: 'Search a watchlist' });
  const followSwitch = page.getByRole('switch', { name: 'Favorite' }).first();
  await expect(followSwitch).toBeVisible();
  await searchField.fill('no such list');
  await page.getByRole('button', { name: 'Search', exact: true }).last().click();
  await expect(followSwitch).toBeHidden();
  await searchField.fill('penalty takers, serie');
  await searchField.press('Enter');
  await expect(page.getByText('Clean sheets')).toHaveCount(0);

  api.fault('POST_FOLLOW_WATCHLIST_ENDPOINT', '500');
  await followSwitch.click();
  await expect(page.getByRole('status')).toHaveText('Save failed');
  await expect(followSwitch).not.toBeChecked();
  await followSwitch.click();
  await expect(followSwitch).toBeChecked();

  await page.getByRole('radio', { name: 'Followed' }).click();
  await page.getByRole('button', { name: 'Search', exact: true }).last().click(); // focuses the search field
  await page.keyboard.type('PENALTY takers, serie');
  const pinSwitch = page.getByRole('switch', { name: 'Pinned' });
  await pinSwitch.click();
  await expect(pinSwitch).toBeChecked();
  await waitForNetworkIdle(page);
  await page.reload();
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('tab', { name: 'Players watchlists' }).click();
  await page.getByRole('radio', { name: 'Followed' }).click();
  await expect(page.getByRole('switch', { name: 'Pinned' }).first()).toBeChecked();
});

test('closes the screen of a deleted watchlist in every tab', async ({ page }) => {
  await page.goto('/');
  const openWatchlistIn = (tab: string) => {
    const params = { screen: 'WatchlistPage', initial: false, params: { watchlistId: 'w0001' } };
    return openRoute(page, 'BottomTabNavigator', { screen: tab, params });
  };
  await page.getByRole('tab', { name: 'Scout' }).click();
  await openWatchlistIn('ScoutNavigator');
  await expect(page.getByRole('heading', { name: 'Midweek rotation' })).toBeVisible();
  await openWatchlistIn('GameweekCenterNavigator');
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete' }).last().click();
  await expect(page.getByRole('heading', { name: 'Live gameweek' })).toBeVisible();
  await page.getByRole('tab', { name: 'Scout' }).click();
  await expect(page.getByRole('tab', { name: 'Players watchlists' })).toBeVisible();
});

test('ignores changes to a watchlist while it is being saved', async ({ page, api }) => {
  api.delay('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', 10_000);
  api.delay('PUT_EDIT_WATCHLIST_ENDPOINT', 10_000);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await page.getByRole('checkbox', { name: /Big men/ }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  const watchlistCheckbox = page.getByRole('checkbox', { name: /One to watch/, includeHidden: true });
  await watchlistCheckbox.click({ force: true });
  await watchlistCheckbox.press('Space');
  await expect(watchlistCheckbox).not.toBeChecked();

  await openRoute(page, 'EditWatchlistModal', { watchlistId: 'w0001' });
  await page.getByRole('button', { name: 'Update' }).click();
  const publicOption = page.getByRole('radio', { name: 'Public', includeHidden: true });
  await publicOption.click({ force: true });
  await expect(publicOption).not.toBeChecked();
  await page.getByPlaceholder('Watchlist name').press('x');
  await expect(page.getByPlaceholder('Watchlist name')).toHaveValue('Midweek rotation');
});

test.describe('without a watchlist', () => {
  test.use({ as: 'nina' });
  test('closes the bottom sheet on "Save" without sending a request', async ({ page, api }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Scout' }).click();
    await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
    await expect(page.getByText('You have no watchlist')).toBeVisible();
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('You have no watchlist')).toBeHidden();
    expect(api.requests('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT')).toEqual([]);
  });
});

/** Opens the user's manager watchlists. Returns a function that clicks the topmost button with a given label. */
const openManagerWatchlists = async (page: Page) => {
  await page.goto('/');
  await waitForNetworkIdle(page);
  await openRoute(page, 'BottomTabNavigator', {
    screen: 'GameweekCenterNavigator',
    params: { screen: 'ManagersWatchlists', initial: false },
  });
  return (name: string) => page.getByRole('button', { name, exact: true }).last().click();
};

test('ignores changes to a manager watchlist or price alert while it is being saved', async ({ page, api }) => {
  api.delay('EDIT_MANAGERS_WATCH_LIST', 10_000);
  api.delay('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 10_000);
  api.delay('POST_CREATE_PRICE_ALERT_ENDPOINT', 10_000);
  const clickButton = await openManagerWatchlists(page);
  const expectLocked = async (role: 'checkbox' | 'radio', name: string) => {
    const option = page.getByRole(role, { name, exact: true, includeHidden: true });
    await option.click({ force: true });
    await expect(option).not.toBeChecked();
  };
  await clickButton('More options');
  await clickButton('Edit');
  await clickButton('Done');
  await expectLocked('radio', 'Public');
  await clickButton('Close');

  await clickButton('More options');
  await clickButton('Add managers');
  await page.getByRole('searchbox').last().fill('a');
  await page.getByRole('checkbox', { name: 'Marie Orvelin' }).click();
  await clickButton('Done');
  await expectLocked('checkbox', 'Noah Tressigny');
  await clickButton('Close');

  await openRoute(page, 'CreatePriceAlertModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await clickButton('Enable market notifications');
  await page.getByRole('switch', { name: 'Is the new floor' }).click();
  await clickButton('Create');
  await expectLocked('radio', 'Rare');
});

test('lets the user add managers again if that failed when the watchlist was created', async ({ page, api }) => {
  const clickButton = await openManagerWatchlists(page);
  await clickButton('Create a watchlist');
  await page.getByRole('searchbox').last().fill('a');
  await page.getByRole('checkbox', { name: 'Noah Tressigny' }).click();
  await clickButton('Next');
  await page.getByPlaceholder('Watchlist name').fill('Train');
  api.fault('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', '500');
  await clickButton('Create watchlist');
  await expect(page.getByText('Save failed')).toBeVisible();
  await clickButton('Done');
  await expect(page.getByRole('button', { name: /^Train/ })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Noah Tressigny' }).first()).toBeVisible();
});
