import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// The compiler doesn't look behind `require`, and a route may be opened rarely.
test('what the routes load is there', () => {
  const files = readdirSync('src/features').map((family) => `src/features/${family}/routes.ts`);
  const loaded = [...files, 'src/navigation/appRoutes.ts'].flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/require\('(.+?)'\)\s*\.(\w+)/g)].map(([, path = '', name]) => ({
      path: path.startsWith('@/') ? path.replace('@', 'src') : join(dirname(file), path),
      name,
    })),
  );
  const lost = loaded.filter(({ path, name }) => {
    const file = [`${path}.tsx`, `${path}.ts`].find(existsSync);
    return !file || !new RegExp(`export const ${name}\\b`).test(readFileSync(file, 'utf8'));
  });
  expect(loaded.length).toBeGreaterThan(0);
  expect(lost).toEqual([]);
});

/** What opens above the tabs without drawing a sheet of its own, by the way in which it comes and goes. */
const ABOVE_TABS = {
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

test('everything above the tabs comes and goes in its way, and only the month-long rankings have a header', () => {
  Object.assign(globalThis, { __DEV__: false });
  jest.doMock('@/kit/commonHeaderOptions', () => ({ commonHeaderOptions: {} }));
  const { routesOf } = require('./routes') as typeof import('./routes');
  const routes = Object.entries(routesOf('BottomTabNavigator'));
  const shown = (way: string) => routes.filter(([, { as = 'screen' }]) => as === way).map(([name]) => name);
  for (const [way, names] of Object.entries(ABOVE_TABS)) expect(shown(way).sort()).toEqual(names.trim().split(/\s+/));
  expect(routes.filter(([, { as = 'screen' }]) => as !== 'sheet' && !(as in ABOVE_TABS))).toEqual([]);
  expect(routes.filter(([, { options }]) => options)).toMatchObject([['LongTermLeaderboards', {}]]);
  // What opens inside a tab scrolls: a swipe down from anywhere would close it there.
  expect(Object.values(routesOf('MarketPage', 'MarketNavigator')).filter(({ as }) => as === 'modal')).toEqual([]);
});
