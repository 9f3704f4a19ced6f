import type { Page } from '@playwright/test';
import { expect, settled, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Asked to fail/ });

test('a community list is found, followed and pinned; a refused follow changes nothing and is told', async ({
  page,
  api,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('tab', { name: 'Players watchlists' }).click();
  await expect(page.getByText('Midweek rotation')).toBeVisible();
  await page.getByRole('radio', { name: 'Community' }).click();
  const search = page.getByRole('searchbox', { name: 'Search a watchlist' });
  const follow = page.getByRole('switch', { name: 'Favorite' }).first();
  await expect(follow).toBeVisible();
  await search.fill('no such list');
  await page.getByRole('button', { name: 'Search', exact: true }).last().click();
  await expect(follow).toBeHidden();
  await search.fill('penalty takers, serie');
  await search.press('Enter');
  await expect(page.getByText('Clean sheets')).toHaveCount(0);

  api.fault('POST_FOLLOW_WATCHLIST_ENDPOINT', '500');
  await follow.click();
  await expect(page.getByRole('status')).toHaveText('Save failed');
  await expect(follow).not.toBeChecked();
  await follow.click();
  await expect(follow).toBeChecked();

  await page.getByRole('radio', { name: 'Followed' }).click();
  await page.getByRole('button', { name: 'Search', exact: true }).last().click(); // it leads into the field
  await page.keyboard.type('PENALTY takers, serie');
  const pin = page.getByRole('switch', { name: 'Pinned' });
  await pin.click();
  await expect(pin).toBeChecked();
  await settled(page);
  await page.reload();
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('tab', { name: 'Players watchlists' }).click();
  await page.getByRole('radio', { name: 'Followed' }).click();
  await expect(page.getByRole('switch', { name: 'Pinned' }).first()).toBeChecked();
});

test('the page of a deleted list goes along, also in another tab', async ({ page }) => {
  await page.goto('/');
  const openIn = (tab: string) => {
    const params = { screen: 'WatchlistPage', initial: false, params: { watchlistId: 'w0001' } };
    return openRoute(page, 'BottomTabNavigator', { screen: tab, params });
  };
  await page.getByRole('tab', { name: 'Scout' }).click();
  await openIn('ScoutNavigator');
  await expect(page.getByRole('heading', { name: 'Midweek rotation' })).toBeVisible();
  await openIn('GameweekCenterNavigator');
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete' }).last().click();
  await expect(page.getByRole('heading', { name: 'Live gameweek' })).toBeVisible();
  await page.getByRole('tab', { name: 'Scout' }).click();
  await expect(page.getByRole('tab', { name: 'Players watchlists' })).toBeVisible();
});

test('nothing can be chosen that the save under way leaves out', async ({ page, api }) => {
  api.delay('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', 10_000);
  api.delay('PUT_EDIT_WATCHLIST_ENDPOINT', 10_000);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await page.getByRole('checkbox', { name: /Big men/ }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  const list = page.getByRole('checkbox', { name: /One to watch/, includeHidden: true });
  await list.click({ force: true });
  await list.press('Space');
  await expect(list).not.toBeChecked();

  await openRoute(page, 'EditWatchlistModal', { watchlistId: 'w0001' });
  await page.getByRole('button', { name: 'Update' }).click();
  const privacy = page.getByRole('radio', { name: 'Public', includeHidden: true });
  await privacy.click({ force: true });
  await expect(privacy).not.toBeChecked();
  await page.getByPlaceholder('Watchlist name').press('x');
  await expect(page.getByPlaceholder('Watchlist name')).toHaveValue('Midweek rotation');
});

test.describe('without a watchlist', () => {
  test.use({ as: 'nina' });
  test('the sheet of a player’s watchlists closes by "Save" as well, and sends nothing', async ({ page, api }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Scout' }).click();
    await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
    await expect(page.getByText('You have no watchlist')).toBeVisible();
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('You have no watchlist')).toBeHidden();
    expect(api.requests('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT')).toEqual([]);
  });
});

const openManagers = async (page: Page) => {
  await page.goto('/');
  await settled(page);
  await openRoute(page, 'BottomTabNavigator', {
    screen: 'GameweekCenterNavigator',
    params: { screen: 'ManagersWatchlists', initial: false },
  });
  return (name: string) => page.getByRole('button', { name, exact: true }).last().click();
};

test('nor in a watchlist of managers, or in a price alert', async ({ page, api }) => {
  api.delay('EDIT_MANAGERS_WATCH_LIST', 10_000);
  api.delay('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 10_000);
  api.delay('POST_CREATE_PRICE_ALERT_ENDPOINT', 10_000);
  const press = await openManagers(page);
  const stays = async (role: 'checkbox' | 'radio', name: string) => {
    const choice = page.getByRole(role, { name, exact: true, includeHidden: true });
    await choice.click({ force: true });
    await expect(choice).not.toBeChecked();
  };
  await press('More options');
  await press('Edit');
  await press('Done');
  await stays('radio', 'Public');
  await press('Close');

  await press('More options');
  await press('Add managers');
  await page.getByRole('searchbox').last().fill('a');
  await page.getByRole('checkbox', { name: 'Marie Orvelin' }).click();
  await press('Done');
  await stays('checkbox', 'Noah Tressigny');
  await press('Close');

  await openRoute(page, 'CreatePriceAlertModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await press('Enable market notifications');
  await page.getByRole('switch', { name: 'Is the new floor' }).click();
  await press('Create');
  await stays('radio', 'Rare');
});

test('managers who are refused as their new watchlist is made can be added once more', async ({ page, api }) => {
  const press = await openManagers(page);
  await press('Create a watchlist');
  await page.getByRole('searchbox').last().fill('a');
  await page.getByRole('checkbox', { name: 'Noah Tressigny' }).click();
  await press('Next');
  await page.getByPlaceholder('Watchlist name').fill('Train');
  api.fault('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', '500');
  await press('Create watchlist');
  await expect(page.getByText('Save failed')).toBeVisible();
  await press('Done');
  await expect(page.getByRole('button', { name: /^Train/ })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Noah Tressigny' }).first()).toBeVisible();
});
