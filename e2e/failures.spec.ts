import type { Page } from '@playwright/test';
import type { Endpoint } from '../server/core/route';
import { expect, waitForNetworkIdle, test } from './app';
import { longListOpeners } from './longListOpeners';
import { openRoute } from './openRoute';

test.use({ as: 'marie', permissions: ['notifications'], expectedErrors: /500|Simulated failure/ });

const PLAYER_ID = 'p00005';
const openInTab =
  (screen: string, params: object, tab = 'GameweekCenterNavigator') =>
  (page: Page) =>
    openRoute(page, 'BottomTabNavigator', { screen: tab, params: { screen, initial: false, params } });
const clickLast = (page: Page, role: 'button' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name }).last().click();
const openFilters = async (page: Page) => {
  await clickLast(page, 'tab', 'Market');
  await clickLast(page, 'button', 'Filters');
};
const openGames = openInTab('Games', {});

/**
 * Requests that load only a part of a screen. Each has a function that opens this part, and a text that appears after a
 * successful retry.
 */
const SCREEN_PART_REQUESTS: [
  endpoint: Endpoint,
  open: (page: Page) => Promise<unknown>,
  expectedText: string | RegExp,
][] = [
  ['GET_PLAYER_PRICES_ENDPOINT', (page) => openRoute(page, 'Card', { cardId: '0x0008d1810020' }), /^Ξ\s[\d.]+$/],
  ['GET_CARDS_OWNED_ENDPOINT', openInTab('SelectedPlayer', { id: PLAYER_ID }), 'Riku Fujokabe'],
  [
    'GET_TEAM_PAST_OPPONENTS_ENDPOINT',
    async (page) => {
      await openInTab('TeamPage', { teamId: 'arsenal-london' })(page);
      await clickLast(page, 'tab', 'Games');
      await clickLast(page, 'button', /^Select .*(opp|team)/i);
    },
    'Liverpool',
  ],
  [
    'GET_FILTERS_PRESETS_LIST_ENDPOINT',
    async (page) => {
      await openFilters(page);
      await clickLast(page, 'button', /preset/i);
    },
    'Cheap keepers',
  ],
  [
    'POST_SEARCH_USER_WATCHLISTS_ENDPOINT',
    async (page) => {
      await openFilters(page);
      await clickLast(page, 'button', /In your watchlists/);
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
      await clickLast(page, 'button', 'Add players');
      await page.getByPlaceholder('Search for a player').last().fill('fujoka');
    },
    'Riku Fujokabe',
  ],
  ['GET_LINEUP_BUILDER_GAMES_ODDS', openInTab('GameweekAnalysis', {}), /^\d+th$/],
  [
    'GET_COLLECTION_OFFERS_ENDPOINT',
    async (page) => {
      await openInTab('CollectionPage', { collectionId: 'chelsea-londonLIMITED2026' }, 'GalleryNavigator')(page);
      await clickLast(page, 'tab', 'All cards');
    },
    /Ξ/,
  ],
  ['GET_TRENDING_PLAYERS_ENDPOINT', (page) => clickLast(page, 'tab', 'Scout'), 'Go to trending players'],
];
test.describe('offers a retry instead of an empty state when a part of a screen fails to load', () => {
  for (const [endpoint, open, expectedText] of SCREEN_PART_REQUESTS) {
    test(endpoint, async ({ page, api }) => {
      await page.goto('/');
      await waitForNetworkIdle(page);
      api.fault(endpoint, '500', { times: 99 });
      await open(page);
      const retryButton = page.getByRole('button', { name: 'Retry' }).last();
      await expect(retryButton).toBeVisible();
      await expect(page.getByText(/^(No results found|None owned)/)).toHaveCount(0);
      api.fault(endpoint, '500', { times: 0 });
      await retryButton.click();
      await expect(retryButton).toBeHidden();
      await expect(page.getByText(expectedText).last()).toBeVisible();
    });
  }
});

test('offers a retry in the collection filters if the seasons failed to load at startup', async ({ page, api }) => {
  api.fault('GET_CARDS_SEASONS', '500');
  await page.goto('/');
  await clickLast(page, 'tab', 'My club');
  await clickLast(page, 'button', 'My collections');
  await clickLast(page, 'button', 'Filters');
  await clickLast(page, 'button', /^Seasons/);
  await clickLast(page, 'button', 'Retry');
  await expect(page.getByText('2025', { exact: true }).last()).toBeVisible();
});

test('shows leagues in the collection filters even if the calendar fails to load', async ({ page, api }) => {
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500', { times: 99 });
  await page.goto('/');
  await clickLast(page, 'tab', 'My club');
  await clickLast(page, 'button', 'My collections');
  await clickLast(page, 'button', 'Filters');
  await clickLast(page, 'button', /^Leagues/);
  await expect(page.getByText('Premier League', { exact: true }).last()).toBeVisible();
});

test.describe('offers a retry when the next page fails to load', () => {
  for (const [listName, endpoint] of [
    ['Live auctions', 'POST_FILTERED_AUCTIONS_ENDPOINT'],
    ['Player rankings', 'GET_PLAYERS_RANKINGS_ENDPOINT'],
  ] as const) {
    test(listName, async ({ page, api }) => {
      await page.goto('/');
      await longListOpeners[listName]!(page);
      api.fault(endpoint, '500');
      const retryButton = page.getByRole('button', { name: 'Retry' });
      await page.mouse.move(200, 500);
      await expect(async () => {
        await page.mouse.wheel(0, 3000);
        await expect(retryButton).toBeVisible({ timeout: 100 });
      }).toPass();
      await retryButton.click();
      await expect(retryButton).toBeHidden();
    });
  }
});

test('retries each tile of the landing page separately', async ({ page, api }) => {
  const endpoints = ['GET_GAMEWEEK_CENTER_PICK_SCORES', 'GET_GAMEWEEK_CENTER_MATCHUP'] as const;
  for (const endpoint of endpoints) api.fault(endpoint, '500', { times: 99 });
  await page.goto('/');
  await clickLast(page, 'button', 'Next gameweek');
  const retryButton = page.getByRole('button', { name: 'Retry' });
  await expect(retryButton).toHaveCount(endpoints.length);
  await expect(page.getByText('This data will be available soon')).toHaveCount(0);
  for (const [index, endpoint] of endpoints.entries()) {
    api.fault(endpoint, '500', { times: 0 });
    await retryButton.first().click();
    await expect(retryButton).toHaveCount(endpoints.length - index - 1);
  }
});
