import { expect, settled, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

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
  await search.fill('penalty takers, serie');
  await search.press('Enter');
  await expect(page.getByText('Clean sheets')).toHaveCount(0);

  const follow = page.getByRole('switch', { name: 'Favorite' }).first();
  api.fault('POST_FOLLOW_WATCHLIST_ENDPOINT', '500');
  await follow.click();
  await expect(page.getByRole('status')).toHaveText('Save failed');
  await expect(follow).not.toBeChecked();
  await follow.click();
  await expect(follow).toBeChecked();

  await page.getByRole('radio', { name: 'Followed' }).click();
  await page.getByRole('searchbox', { name: 'Search a watchlist' }).fill('PENALTY takers, serie');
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
