import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// The compiler doesn't check `require`. Without this test, a missing export would go unnoticed until its route is
// opened.
test('routes only load screens that exist', () => {
  const routeFiles = readdirSync('src/features').map((feature) => `src/features/${feature}/routes.ts`);
  const requiredScreens = [...routeFiles, 'src/navigation/appRoutes.ts'].flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/require\('(.+?)'\)\s*\.(\w+)/g)].map(([, path = '', name]) => ({
      path: path.startsWith('@/') ? path.replace('@', 'src') : join(dirname(file), path),
      name,
    })),
  );
  const missingScreens = requiredScreens.filter(({ path, name }) => {
    const file = [`${path}.tsx`, `${path}.ts`].find(existsSync);
    return !file || !new RegExp(`export const ${name}\\b`).test(readFileSync(file, 'utf8'));
  });
  expect(requiredScreens.length).toBeGreaterThan(0);
  expect(missingScreens).toEqual([]);
});

/** Names of the routes above the tabs by presentation, except for bottom sheets. */
const ROUTE_NAMES_BY_PRESENTATION = {
  screen: 'BottomTabNavigator LineupSummary LongTermLeaderboards Settings',
  graph: 'PriceGraph',
  notice: 'PreviewVideo',
  modal: `
    AllPriceAlertsOptions BaseballDetailedLineupModal BasketballDetailedLineupModal ConfirmDeleteAllPriceAlerts
    CreatePresetModal CreateWatchlistModal DeleteAccountModal DeleteAllPriceAlertsForPlayerModal DeleteDraftModal
    DeleteLineupModal DeleteManagerWatchListModal DeleteWatchlistModal DetailedLongTermLeagueModal
    DiscardPlayersHelp DraftMenuModal EditDraftNameModal EditEmailModal EditWatchlistModal ErrorBottomSheet
    FiltersPresetOptions FootballDetailedLineupModal GamesFilters ImpactPlayersFilters LeaderboardsFiltersModal
    LeaderboardsPreferencesModal LineupMenuModal LineupStrengthDetailModal LineupSuggestion LineupSummaryModal
    LongTermLeaderboardsFiltersModal LongTermLeagueMenuModal MatchupsFilters PickScoresPreferences PickedPlayerHelp
    PlayerOptionsModal PriceAlertOptionsModal ReactivateWatchlistModal RevertSettingsAndLineup ShareLineupMenuModal
    TakeBackDiscardedPlayers UpdateAvailableModal WatchListMenuModal WatchlistOptionsModal
  `,
};

test('routes above the tabs have the right presentation, and only the long-term leaderboards have a header', () => {
  Object.assign(globalThis, { __DEV__: false });
  jest.doMock('@/kit/commonHeaderOptions', () => ({ commonHeaderOptions: {} }));
  const { routesOf } = require('./routes') as typeof import('./routes');
  const routes = Object.entries(routesOf('BottomTabNavigator'));
  const getRouteNames = (presentation: string) =>
    routes.filter(([, { as = 'screen' }]) => as === presentation).map(([name]) => name);
  for (const [presentation, names] of Object.entries(ROUTE_NAMES_BY_PRESENTATION))
    expect(getRouteNames(presentation).sort()).toEqual(names.trim().split(/\s+/));
  expect(routes.filter(([, { as = 'screen' }]) => as !== 'sheet' && !(as in ROUTE_NAMES_BY_PRESENTATION))).toEqual([]);
  expect(routes.filter(([, { options }]) => options)).toMatchObject([['LongTermLeaderboards', {}]]);
  // Pages in tabs can scroll. As a `modal`, they would be closed by any swipe down.
  expect(Object.values(routesOf('MarketPage', 'MarketNavigator')).filter(({ as }) => as === 'modal')).toEqual([]);
});
