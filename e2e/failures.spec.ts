import type { Page } from '@playwright/test';
import type { Endpoint } from '../server/core/route';
import { expect, settled, test } from './app';
import { longLists } from './longLists';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Asked to fail/ });

const PLAYER = 'p00005';
const openInTab =
  (screen: string, params: object, tab = 'GameweekCenterNavigator') =>
  (page: Page) =>
    openRoute(page, 'BottomTabNavigator', { screen: tab, params: { screen, initial: false, params } });
const press = (page: Page, role: 'button' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name }).last().click();
const openFilters = async (page: Page) => {
  await press(page, 'tab', 'Market');
  await press(page, 'button', 'Filters');
};
const openGames = openInTab('Games', {});

/** What fails beside a screen's main request, the way there, and what another try brings. */
const ASIDE: [endpoint: Endpoint, open: (page: Page) => Promise<unknown>, brings: string | RegExp][] = [
  ['GET_PLAYER_PRICES_ENDPOINT', (page) => openRoute(page, 'Card', { cardId: '0x0008d1810020' }), /^Ξ\s[\d.]+$/],
  ['GET_CARDS_OWNED_ENDPOINT', openInTab('SelectedPlayer', { id: PLAYER }), 'Riku Fujokabe'],
  [
    'GET_TEAM_PAST_OPPONENTS_ENDPOINT',
    async (page) => {
      await openInTab('TeamPage', { teamId: 'arsenal-london' })(page);
      await press(page, 'tab', 'Games');
      await press(page, 'button', /^Select .*(opp|team)/i);
    },
    'Liverpool',
  ],
  [
    'GET_FILTERS_PRESETS_LIST_ENDPOINT',
    async (page) => {
      await openFilters(page);
      await press(page, 'button', /preset/i);
    },
    'Cheap keepers',
  ],
  [
    'POST_SEARCH_USER_WATCHLISTS_ENDPOINT',
    async (page) => {
      await openFilters(page);
      await press(page, 'button', /In your watchlists/);
    },
    'Midweek rotation',
  ],
  [
    'POST_GAME_NOTIFICATIONS_ENDPOINT',
    async (page) => {
      await openGames(page);
      await page
        .getByLabel(/^Notifications, /)
        .first()
        .click();
    },
    'All notifications',
  ],
  [
    'POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT',
    async (page) => {
      await openInTab('WatchlistPage', { watchlistId: 'w0001' }, 'ScoutNavigator')(page);
      await press(page, 'button', 'Add players');
      await page.getByPlaceholder('Search for a player').last().fill('fujoka');
    },
    'Riku Fujokabe',
  ],
  ['GET_LINEUP_BUILDER_GAMES_ODDS', openInTab('GameweekAnalysis', {}), /^\d+th$/],
  [
    'GET_COLLECTION_OFFERS_ENDPOINT',
    async (page) => {
      await openInTab('CollectionPage', { collectionId: 'chelsea-londonLIMITED2026' }, 'GalleryNavigator')(page);
      await press(page, 'tab', 'All cards');
    },
    /Ξ/,
  ],
  ['GET_TRENDING_PLAYERS_ENDPOINT', (page) => press(page, 'tab', 'Scout'), 'Go to trending players'],
];
test.describe('a smaller request that fails reads neither as an answer nor as a wait', () => {
  for (const [endpoint, open, brings] of ASIDE) {
    test(endpoint, async ({ page, api }) => {
      await page.goto('/');
      await settled(page);
      api.fault(endpoint, '500', { times: 99 });
      await open(page);
      const retry = page.getByRole('button', { name: 'Retry' }).last();
      await expect(retry).toBeVisible();
      await expect(page.getByText(/^(No results found|None owned)/)).toHaveCount(0);
      api.fault(endpoint, '500', { times: 0 });
      await retry.click();
      await expect(retry).toBeHidden();
      await expect(page.getByText(brings).last()).toBeVisible();
    });
  }
});

test('seasons that could not be had at the start are asked for again where collections are filtered', async ({
  page,
  api,
}) => {
  api.fault('GET_CARDS_SEASONS', '500');
  await page.goto('/');
  await press(page, 'tab', 'My club');
  await press(page, 'button', 'My collections');
  await press(page, 'button', 'Filters');
  await press(page, 'button', /^Seasons/);
  await press(page, 'button', 'Retry');
  await expect(page.getByText('2025', { exact: true }).last()).toBeVisible();
});

test('leagues are there to be filtered by though the calendar could not be had', async ({ page, api }) => {
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 99 });
  await page.goto('/');
  await press(page, 'tab', 'My club');
  await press(page, 'button', 'My collections');
  await press(page, 'button', 'Filters');
  await press(page, 'button', /^Leagues/);
  await expect(page.getByText('Premier League', { exact: true }).last()).toBeVisible();
});

test.describe('a next page that fails is no end of the list', () => {
  for (const [list, endpoint] of [
    ['Live auctions', 'POST_FILTERED_AUCTIONS_ENDPOINT'],
    ['Player rankings', 'GET_PLAYERS_RANKINGS_ENDPOINT'],
  ] as const) {
    test(list, async ({ page, api }) => {
      await page.goto('/');
      await longLists[list]!(page);
      api.fault(endpoint, '500');
      const retry = page.getByRole('button', { name: 'Retry' });
      await page.mouse.move(200, 500);
      await expect(async () => {
        await page.mouse.wheel(0, 3000);
        await expect(retry).toBeVisible({ timeout: 100 });
      }).toPass();
      await retry.click();
      await expect(retry).toBeHidden();
    });
  }
});

test('each tile of the landing page asks for its own part again', async ({ page, api }) => {
  const parts = ['GET_GAMEWEEK_CENTER_PICK_SCORES', 'GET_GAMEWEEK_CENTER_MATCHUP'] as const;
  for (const part of parts) api.fault(part, '500', { times: 99 });
  await page.goto('/');
  await press(page, 'button', 'Next gameweek');
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toHaveCount(parts.length);
  await expect(page.getByText('This data will be available soon')).toHaveCount(0);
  for (const [done, part] of parts.entries()) {
    api.fault(part, '500', { times: 0 });
    await retry.first().click();
    await expect(retry).toHaveCount(parts.length - done - 1);
  }
});
