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
import { testApi } from '@/testing/testApi';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { hideLineup, unHideLineup, updateLineupsResults } from './lineupsOperations';
import { selectLineupResultsData, selectTotalHiddenLineups } from './lineupsSelectors';
import { getFootballLineupsResults } from './operationTypes';
import type { LineupsResultsRow } from './resultsRows';

const api = testApi();
const MARIE = 'marie-orvelin';

const storeAt = () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
type Store = ReturnType<typeof storeAt>;

const answer = (store: Store, lineups: FootballLineup[], long_term_leagues: LongTermLeagueRecord[] = []) =>
  store.dispatch(
    getFootballLineupsResults.fulfilled(
      { lineups: { lineups, long_term_leagues }, gameweek: LIVE_GAMEWEEK, managerSlug: MARIE },
      { arg: undefined, requestId: '' },
    ),
  );
const lineup = (LineupId: string, rest: Partial<FootballLineup['lineup']> = {}, hidden = false): FootballLineup => ({
  lineup: { LineupId, ...rest },
  competition: { DisplayName: LineupId },
  hidden,
});
const league = (id: string, hidden = false): LongTermLeagueRecord => ({
  id,
  league: { id, name: id, pictureUrl: '', startGw: LIVE_GAMEWEEK.GwNumber, endGw: LIVE_GAMEWEEK.GwNumber },
  currentRanking: { leaderboard: { user: MARIE, rank: 1, totalScore: 1 } },
  hidden,
});

/** "a b" for tiles, "(a b)" for a closed stack, "A" for a whole lineup. */
const write = (row: LineupsResultsRow): string => {
  if (typeof row === 'string') return `${row.replace('SectionHeader', '')}:`;
  if ('lineups' in row) return `(${row.lineups.map(write).join(' ')})`;
  return row.type === 'fullLineup' ? row.lineupId.toUpperCase() : row.lineupId;
};
const shown = (store: Store, isOwn = true) =>
  selectLineupResultsData(store.getState(), MARIE, isOwn).map(write).join(' ');

test.each<[string, FootballLineup[], LongTermLeagueRecord[], closed: string, open: string]>([
  [
    'tiles of lineups come before those of leagues',
    [lineup('a'), lineup('b')],
    [league('x'), league('y')],
    'summary: (a b x) detailedView: A B',
    'summary: a b longTermLeagues: x y detailedView: A B',
  ],
  [
    'what is hidden has a section of its own',
    [lineup('a'), lineup('b', {}, true)],
    [league('x', true)],
    'summary: (a) detailedView: A hiddenLineups: (b x)',
    'summary: a detailedView: A hiddenLineups: b hiddenLongTermLeagues: x',
  ],
  [
    'also a league alone',
    [lineup('a')],
    [league('x', true)],
    'summary: (a) detailedView: A hiddenLineups: (x)',
    'summary: a detailedView: A hiddenLineups: hiddenLongTermLeagues: x',
  ],
  ['leagues alone are no list', [], [league('x')], '', ''],
])('%s', (_, lineups, leagues, closed, open) => {
  const store = storeAt();
  answer(store, lineups, leagues);
  expect(shown(store)).toBe(closed);
  store.dispatch(toggleRankingSummaryOpened());
  store.dispatch(toggleHiddenRankingSummaryOpened());
  expect(shown(store)).toBe(open);
});

test('another manager’s hidden lineups stand among the others', () => {
  const store = storeAt();
  answer(store, [lineup('a'), lineup('b', {}, true), lineup('c')], [league('x', true)]);
  expect(shown(store, false)).toBe('summary: (a b c) detailedView: A B C');
});

test.each<[LineupsSortOrders, string]>([
  ['az', 'B a c'],
  ['curr_score', 'a B c'],
  ['possible_score', 'c a B'],
  ['best_rank', 'B c a'],
  ['live', 'B a c'],
])('in the order "%s"', (order, expected) => {
  const store = storeAt();
  store.dispatch(toggleRankingSummaryOpened());
  store.dispatch(setFootballLineupsSortOrder(order));
  answer(store, [
    lineup('a', { Score: '12.5', MaxScore: '90', Rank: 8, LivePower: '2' }),
    lineup('c', { Score: '3', MaxScore: '100', Rank: 2, LivePower: '2' }),
    lineup('B', { Score: '9', MaxScore: '80', Rank: 2, LivePower: '10' }),
  ]);
  expect(shown(store).replace(/^summary: | detailedView.*/g, '')).toBe(expected);
});

test('a lineup is hidden once the server agrees, also from an answer that was on its way', async () => {
  const store = storeAt();
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const lineupId = `${LIVE_GAMEWEEK.Id}-global-all_star-division-4--${MARIE}-1`;
  const hidden = () => selectTotalHiddenLineups(store.getState(), MARIE, true);
  const before = hidden();
  api.fault('POST_VX5_HIDE_LINEUP', '500');
  expect(hideLineup.fulfilled.match(await store.dispatch(hideLineup({ lineupId })))).toBe(false);
  expect(hidden()).toBe(before);

  jest.setSystemTime(Date.now() + 30_000);
  api.delay('GET_VX5_RESULTS_ENDPOINT', 100);
  const refresh = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  await store.dispatch(hideLineup({ lineupId }));
  await refresh;
  expect(hidden()).toBe(before + 1);
  await store.dispatch(unHideLineup({ lineupId }));
  expect(hidden()).toBe(before);

  // Its sheet can be open while the gameweek center shows another sport.
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  await store.dispatch(hideLineup({ lineupId }));
  expect(api.requests('POST_VX5_HIDE_LINEUP').at(-1)?.body).toEqual({ lineupId, sport: Sports.VexaloFootball });
});

test.each([Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  '%s lineups have their own list',
  async (sport) => {
    const gameweek = sport === Sports.VexaloBasketball ? 120 : 240;
    const store = storeAt();
    store.dispatch(setGameweekCenterSport({ sport }));
    store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, GwNumber: gameweek }));
    await store.dispatch(updateLineupsResults(sport));
    expect(shown(store)).toMatch(/^summary: \(.+\) detailedView: ./);
  },
);
