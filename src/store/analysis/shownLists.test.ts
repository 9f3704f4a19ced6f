import { CardsSortOrders, MatchupsSortOrder } from '@/constants/analysis';
import type { MatchupRow, MatchupRecord, PickScoreRow, PickScoreRecord } from '@/records/analysis';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore, type RootState } from '@/store/store';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { updateMatchupsFilters } from './choices';
import { setMatchupsSortOrder } from './matchupsPrefSlice';
import {
  selectMatchupsFiltersSubtitle,
  selectSortedMatchups,
  selectSortedMatchupsForLandingPage,
} from './matchupsSelectors';
import { fetchMatchupsForLeague, fetchPickScores } from './operationTypes';
import {
  addPlayersDisplayedBatch,
  setCardsSortOrder,
  setSearchByNameEnabled,
  setSearchInputValue,
} from './pickScorePrefSlice';
import { selectSortedPickScore, selectSortedPickScoreForLandingPage } from './pickScoresSelectors';

const createGameweek = (number: number) => ({ ...LIVE_GAMEWEEK, Id: `gw${number}-`, GwNumber: number });
const meta = { arg: {}, requestId: '' };

describe('match-ups', () => {
  const createStoreWith = (rows: Partial<MatchupRow>[]) => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(createGameweek(5)));
    const data = rows.map((row, i) => ({ game: { game: { GameId: `${i}` } }, team: { TeamId: `${i}` }, ...row }));
    for (const gameweekNumber of [5, 15])
      store.dispatch(fetchMatchupsForLeague.fulfilled({ data: data as MatchupRow[], gameweekNumber }, meta));
    const teams = (select: (state: RootState) => MatchupRecord[] = selectSortedMatchups) =>
      select(store.getState())
        .map(({ team }) => team.TeamId)
        .join('');
    return { store, teams };
  };

  test('are listed for the selected gameweek and filtered by the user’s players and their positions', () => {
    const withPlayers = (...positions: string[]) => ({ players: positions.map((Position) => ({ Position }) as never) });
    const { store, teams } = createStoreWith([
      withPlayers('Defender'),
      withPlayers(),
      {},
      withPlayers('Forward', 'Goalkeeper'),
    ]);
    expect([teams(), teams(selectSortedMatchupsForLandingPage)]).toEqual(['03', '0123']);
    expect(selectMatchupsFiltersSubtitle(store.getState())).toBe('2 results');
    store.dispatch(updateMatchupsFilters({ footballPositions: ['Goalkeeper'] }));
    expect(teams()).toBe('3');
    store.dispatch(updateMatchupsFilters({ myPlayerOnly: false }));
    expect(teams()).toBe('0123');
  });

  test.each([
    [MatchupsSortOrder.WIN_DESC, '1203'],
    [MatchupsSortOrder.WIN_ACS, '0123'],
    [MatchupsSortOrder.IND_MID_ASC, '2013'],
    [MatchupsSortOrder.TEAM_DESC, '0213'],
  ])('sorted by %s keep the order of equal values and list missing values last', (order, expected) => {
    const createClub = (TeamId: string, DisplayName: string) => ({ team: { TeamId, DisplayName } });
    const { store, teams } = createStoreWith([
      { ...createClub('0', 'Évian'), win_prob: 9, matchup_scores: [0, 0, 5, 0] },
      { ...createClub('1', 'Ajax'), win_prob: 71, matchup_scores: [0, 0, 9, 0] },
      { ...createClub('2', 'Betis'), win_prob: 71, matchup_scores: [0, 0, -3, 0] },
      { team: { TeamId: '3' } },
    ]);
    store.dispatch(updateMatchupsFilters({ myPlayerOnly: false }));
    store.dispatch(setMatchupsSortOrder(order));
    expect(teams()).toBe(expected);
  });
});

describe('pick scores', () => {
  const createStoreWith = (rows: [name: string, score?: string, cost?: number][]) => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(createGameweek(5)));
    const data = rows.map(([DisplayName, score, cost = 1], i) => ({
      player: { PlayerId: `${i}`, DisplayName },
      pickScore: { position: 'Forward', score },
      cost,
    }));
    store.dispatch(fetchPickScores.fulfilled({ data: data as PickScoreRow[], gameweekId: 'gw5-' }, meta));
    const grades = (select: (state: RootState) => PickScoreRecord[] = selectSortedPickScore) =>
      select(store.getState()).map(({ pickScore }) => pickScore.score);
    return { store, grades };
  };

  test('are sorted by grade, name or cost, and removed when the gameweek changes', () => {
    const { store, grades } = createStoreWith([
      ['Ed Yul'],
      ['Bo Zed', 'AA', 3],
      ['Al Ott', 'F', 9],
      ['Cy Amo', 'AAA', 6],
      ['Di Eck', 'B', 4],
    ]);
    expect(grades()).toEqual(['AAA', 'AA', 'B', 'F', undefined]);
    store.dispatch(setCardsSortOrder(CardsSortOrders.Score_ASC));
    expect(grades()).toEqual([undefined, 'F', 'B', 'AA', 'AAA']);
    store.dispatch(setCardsSortOrder(CardsSortOrders.Name_ASC));
    expect(grades()).toEqual(['AAA', 'B', 'F', undefined, 'AA']);
    store.dispatch(setCardsSortOrder(CardsSortOrders.Cost_DESC));
    expect(grades()).toEqual(['F', 'AAA', 'B', 'AA']);
    expect(grades(selectSortedPickScoreForLandingPage)).toEqual(['AAA', 'AA', 'B']);
    store.dispatch(selectedGameweekChanged(createGameweek(5)));
    expect(grades()).toHaveLength(5);
    store.dispatch(selectedGameweekChanged(createGameweek(50)));
    expect(grades()).toEqual([]);
  });

  test('are shown ten at a time, while the search covers all of them', () => {
    const { store, grades } = createStoreWith([
      ...Array.from({ length: 24 }, () => ['x', 'B'] as never),
      ['Zoé McTest', 'F'],
    ]);
    expect(grades()).toHaveLength(10);
    store.dispatch(addPlayersDisplayedBatch());
    expect(grades()).toHaveLength(20);
    const countMatches = (name: string) => {
      store.dispatch(setSearchInputValue(name));
      return grades().length;
    };
    expect(countMatches('zoe')).toBe(20);
    store.dispatch(setSearchByNameEnabled(true));
    expect(['ZOE', 'mc test', 'McTest', 'mctest', ' - '].map(countMatches)).toEqual([1, 1, 1, 1, 20]);
  });
});

test('the landing page only shows players and match-ups from its latest response', () => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(createGameweek(5)));
  const tileMeta = { arg: { isLandingPage: true, maxPlayers: 1 }, requestId: '' };
  const name = (id: string, score: string, win_prob: number) => {
    const pickScores = [{ player: { PlayerId: id }, pickScore: { position: 'Forward', score } }] as PickScoreRow[];
    const matchups = [{ game: { game: { GameId: id } }, team: { TeamId: id }, win_prob }] as MatchupRow[];
    store.dispatch(fetchPickScores.fulfilled({ data: pickScores, gameweekId: 'gw5-' }, tileMeta));
    store.dispatch(fetchMatchupsForLeague.fulfilled({ data: matchups, gameweekNumber: 5 }, tileMeta));
  };
  name('injured', 'AAA', 80);
  name('fit', 'B', 50);
  expect(selectSortedPickScoreForLandingPage(store.getState()).map(({ player }) => player.PlayerId)).toEqual(['fit']);
  expect(selectSortedMatchupsForLandingPage(store.getState()).map(({ team }) => team.TeamId)).toEqual(['fit']);
});
