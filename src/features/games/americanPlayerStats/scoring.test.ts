import { GameStatus } from '@/constants/games';
import { selectBasketballPlayersStatsByGameByIds } from '@/store/games/selectors';
import {
  selectLiveBasketballGameDetailsById,
  selectLiveBasketballGameResultById,
} from '@/store/liveGames/basketballSelectors';
import { getBasketballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { getBestGameIndex } from '@/utils/bestGame';
import { getBaseballScoringLine, getBasketballTotal } from './scoringLines';

test('adds up the points of all basketball stats and counts missing stats as 0', () => {
  const stats = { points: 20, totalRebounds: 5, assists: 4, blocks: 1, steals: 2, turnovers: 3, threePtMade: 2 };
  expect(getBasketballTotal({ ...stats, doubleDouble: false, fouls: 3 })).toBe(37);
  expect(getBasketballTotal({})).toBe(0);
});

test('multiplies baseball stats by their points, but scores innings pitched by the number of eliminated batters', () => {
  expect(getBaseballScoringLine({ InningsPitched: 6, EliminatedBatters: 19 }, 'InningsPitched')).toMatchObject({
    count: 6,
    points: 19,
  });
  expect(getBaseballScoringLine({ HitAllowed: 3 }, 'HitAllowed').points).toBe(-1.5);
  expect(getBaseballScoringLine({}, 'Win')).toMatchObject({ count: 0, points: 0 });
});

const { closed, scheduled } = GameStatus;
const createGame = (score: number, Status: GameStatus = closed) => ({ score, game: { GameTime: '', Status } });
test.each([
  [[createGame(12), createGame(30), createGame(30)], 1],
  [[createGame(12), createGame(45, scheduled)], 0],
  [[createGame(0, scheduled)], -1],
])('for the games %j, returns the index of the best game: %d', (games, bestGameIndex) =>
  expect(getBestGameIndex(games)).toBe(bestGameIndex),
);

test("stores the games and each player's stats per game from a manager's lineups", () => {
  const store = createStore();
  const gameRow = { GameTime: '2026-12-12T19:00:00Z', Status: closed, HomeScore: 100 };
  const games = [
    { gameId: 'g1', score: 10, game: { ...gameRow, LiveDetails: { clock: '4:12', quarter: 3 } } },
    { gameId: 'g2', score: 20, game: { ...gameRow, Clock: '4:12', LiveDetails: { quarter: 3 } } },
  ];
  const cards = [
    { player: { PlayerId: 'p', DisplayName: 'P', Position: 'C' }, games },
    { player: { PlayerId: 'q', DisplayName: 'Q', Position: 'C' } },
  ];
  const gameweek = buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z');
  const lineups = { lineups: [{ lineup: { lineupId: 'l' }, cards }, { lineup: { lineupId: 'without cards' } }] };
  store.dispatch(
    getBasketballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'm' }, { arg: undefined, requestId: '' }),
  );
  const records = selectBasketballPlayersStatsByGameByIds(store.getState(), ['pg1', 'pg2', 'qg1']);
  expect(records.map(({ stats, games: allGames }) => [stats?.score, allGames?.length])).toEqual([
    [10, 2],
    [20, 2],
  ]);
  expect(selectLiveBasketballGameResultById(store.getState(), 'g2')?.gameResult.homeGoals).toBe(100);
  for (const { gameId } of games) {
    const details = selectLiveBasketballGameDetailsById(store.getState(), gameId)?.LiveDetails;
    expect(details).toEqual({ clock: '4:12', quarter: 3 });
  }
});
