import type { LineupsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { FootballLineup, LongTermLeagueRecord } from '@/records/results';
import {
  setGameweekCenterSport,
  toggleHiddenRankingSummaryOpened,
  toggleRankingSummaryOpened,
} from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { hideLineup, unHideLineup, updateLineupsResults } from './lineupsOperations';
import { selectLineupResultsData, selectTotalHiddenLineups } from './lineupsSelectors';
import { getFootballLineupsResults } from './operationTypes';
import type { LineupsResultsRow } from './resultsRows';

const api = testApi();
const MARIE_SLUG = 'marie-orvelin';

const createLiveStore = () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE_SLUG }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
type Store = ReturnType<typeof createLiveStore>;

const receiveLineups = (store: Store, lineups: FootballLineup[], long_term_leagues: LongTermLeagueRecord[] = []) =>
  store.dispatch(
    getFootballLineupsResults.fulfilled(
      { lineups: { lineups, long_term_leagues }, gameweek: LIVE_GAMEWEEK, managerSlug: MARIE_SLUG },
      { arg: undefined, requestId: '' },
    ),
  );
const buildLineup = (
  LineupId: string,
  otherFields: Partial<FootballLineup['lineup']> = {},
  hidden = false,
): FootballLineup => ({
  lineup: { LineupId, ...otherFields },
  competition: { DisplayName: LineupId },
  hidden,
});
const buildLeague = (id: string, hidden = false): LongTermLeagueRecord => ({
  id,
  league: { id, name: id, pictureUrl: '', startGw: LIVE_GAMEWEEK.GwNumber, endGw: LIVE_GAMEWEEK.GwNumber },
  currentRanking: { leaderboard: { user: MARIE_SLUG, rank: 1, totalScore: 1 } },
  hidden,
});

/** Formats tiles as "a b", a collapsed stack as "(a b)" and a full lineup as "A". */
const formatRow = (row: LineupsResultsRow): string => {
  if (typeof row === 'string') return `${row.replace('SectionHeader', '')}:`;
  if ('lineups' in row) return `(${row.lineups.map(formatRow).join(' ')})`;
  return row.type === 'fullLineup' ? row.lineupId.toUpperCase() : row.lineupId;
};
const formatList = (store: Store, isOwn = true) =>
  selectLineupResultsData(store.getState(), MARIE_SLUG, isOwn).map(formatRow).join(' ');

test.each<[string, FootballLineup[], LongTermLeagueRecord[], closed: string, open: string]>([
  [
    'shows lineup tiles before league tiles',
    [buildLineup('a'), buildLineup('b')],
    [buildLeague('x'), buildLeague('y')],
    'summary: (a b x) detailedView: A B',
    'summary: a b longTermLeagues: x y detailedView: A B',
  ],
  [
    'shows hidden lineups and leagues in a section of their own',
    [buildLineup('a'), buildLineup('b', {}, true)],
    [buildLeague('x', true)],
    'summary: (a) detailedView: A hiddenLineups: (b x)',
    'summary: a detailedView: A hiddenLineups: b hiddenLongTermLeagues: x',
  ],
  [
    'shows the hidden section even if only a league is hidden',
    [buildLineup('a')],
    [buildLeague('x', true)],
    'summary: (a) detailedView: A hiddenLineups: (x)',
    'summary: a detailedView: A hiddenLineups: hiddenLongTermLeagues: x',
  ],
  ['shows no list if there are only leagues', [], [buildLeague('x')], '', ''],
])('%s', (_, lineups, leagues, closed, open) => {
  const store = createLiveStore();
  receiveLineups(store, lineups, leagues);
  expect(formatList(store)).toBe(closed);
  store.dispatch(toggleRankingSummaryOpened());
  store.dispatch(toggleHiddenRankingSummaryOpened());
  expect(formatList(store)).toBe(open);
});

test('lists another manager’s hidden lineups among the visible ones', () => {
  const store = createLiveStore();
  receiveLineups(store, [buildLineup('a'), buildLineup('b', {}, true), buildLineup('c')], [buildLeague('x', true)]);
  expect(formatList(store, false)).toBe('summary: (a b c) detailedView: A B C');
});

test.each<[LineupsSortOrders, string]>([
  ['az', 'B a c new'],
  ['curr_score', 'a B c new'],
  ['possible_score', 'c a B new'],
  ['best_rank', 'B c a new'],
  ['live', 'B a c new'],
])('sorts lineups by "%s", and lists those without a rank or score last', (sortOrder, expected) => {
  const store = createLiveStore();
  store.dispatch(toggleRankingSummaryOpened());
  store.dispatch(setFootballLineupsSortOrder(sortOrder));
  receiveLineups(store, [
    buildLineup('a', { Score: '12.5', MaxScore: '90', Rank: 8, LivePower: '2' }),
    buildLineup('new'),
    buildLineup('c', { Score: '3', MaxScore: '100', Rank: 2, LivePower: '2' }),
    buildLineup('B', { Score: '9', MaxScore: '80', Rank: 2, LivePower: '10' }),
  ]);
  expect(formatList(store).replace(/^summary: | detailedView.*/g, '')).toBe(expected);
});

test('hides a lineup once the server accepts it, even if an older response arrives later', async () => {
  const store = createLiveStore();
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const lineupId = `${LIVE_GAMEWEEK.Id}-global-all_star-division-4--${MARIE_SLUG}-1`;
  const hidden = () => selectTotalHiddenLineups(store.getState(), MARIE_SLUG, true);
  const previousCount = hidden();
  api.fault('POST_VX5_HIDE_LINEUP', '500');
  expect(hideLineup.fulfilled.match(await store.dispatch(hideLineup({ lineupId })))).toBe(false);
  expect(hidden()).toBe(previousCount);

  jest.setSystemTime(Date.now() + 30_000);
  const { responded, arrive } = holdNextResponse();
  const refresh = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  await responded;
  await store.dispatch(hideLineup({ lineupId }));
  arrive();
  await refresh;
  expect(hidden()).toBe(previousCount + 1);
  await store.dispatch(unHideLineup({ lineupId }));
  expect(hidden()).toBe(previousCount);

  // The lineup's bottom sheet can be open while the gameweek center shows another sport.
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  await store.dispatch(hideLineup({ lineupId }));
  expect(api.requests('POST_VX5_HIDE_LINEUP').at(-1)?.body).toEqual({ lineupId, sport: Sports.VexaloFootball });
});

test.each([Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  'shows %s lineups in their own list',
  async (sport) => {
    const gameweekNumber = sport === Sports.VexaloBasketball ? 120 : 240;
    const store = createLiveStore();
    store.dispatch(setGameweekCenterSport({ sport }));
    store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, GwNumber: gameweekNumber }));
    await store.dispatch(updateLineupsResults(sport));
    expect(formatList(store)).toMatch(/^summary: \(.+\) detailedView: ./);
  },
);
