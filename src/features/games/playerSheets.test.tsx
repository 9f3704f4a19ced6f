import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { RouteName } from '@/platform/navigation';
import { fetchGames } from '@/store/games/operationTypes';
import { selectBaseballPlayerGameStats } from '@/store/games/selectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getBaseballGame } from '@/store/liveGames/operationTypes';
import { fetchBaseballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballPlayersStatsModal } from './americanPlayerStats/BaseballPlayersStatsModal';
import { BasketballPlayersStatsModal } from './americanPlayerStats/BasketballPlayersStatsModal';

let mockGameRequestCount = 0;
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@/store/liveGames/operations', () => ({
  ...jest.requireActual<object>('@/store/liveGames/operations'),
  updateGame: () => ({ type: `gameRequest/${(mockGameRequestCount += 1)}` }),
}));

let mockResultsRequestCount = 0;
jest.mock('@/store/results/lineupsOperations', () => ({
  ...jest.requireActual<object>('@/store/results/lineupsOperations'),
  updateLineupsResults: () => ({ type: `resultsRequest/${(mockResultsRequestCount += 1)}` }),
}));

const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * ONE_MINUTE_AS_MS).toISOString();
const BASEBALL_GAMEWEEK = buildGameweek(560, minutesFromNow(-1440), minutesFromNow(1440), {
  sport: Sports.VexaloBaseball,
});

test("updates a baseball player's live score everywhere in a modal that was opened from a lineup", async () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(fullGameweeksReceived([BASEBALL_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(BASEBALL_GAMEWEEK));
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
  const createGameRow = (GameId: string, Status: GameStatus) => ({
    GameId,
    Status,
    GameTime: new Date().toISOString(),
  });
  const games = [
    { GameId: 'g', Score: 3, game: createGameRow('g', GameStatus.inProgress) },
    { GameId: 'h', Score: 0, game: createGameRow('h', GameStatus.scheduled) },
  ];
  const otherCard = { player: { ...player, PlayerId: 'q' }, games: games.slice(0, 1) };
  const receiveResults = (score: number) => {
    const lineups = { lineups: [{ lineup: { lineupId: 'l', score }, cards: [{ player, games }, otherCard] }] };
    const meta = { arg: undefined, requestId: '' };
    store.dispatch(
      fetchBaseballLineupsResults.fulfilled({ lineups, gameweek: BASEBALL_GAMEWEEK, managerSlug: 'marie' }, meta),
    );
  };
  receiveResults(80);
  renderScreen('BaseballPlayersStats', BaseballPlayersStatsModal, {
    params: { playersIds: ['pg'], initialPlayerId: 'pg', showAllGames: true },
    store,
  });
  const getShownScores = () => getTexts().filter((text) => ['3', '7'].includes(text));
  expect(getShownScores()).toEqual(['3', '3', '3']);
  const response = {
    game: { game: games[0]!.game },
    home: {
      positions: {
        hitters: [{ player, GameId: 'g', Score: 7, manager_details: { lineups: [{ lineup: { lineupId: 'l' } }] } }],
      },
    },
  };
  await act(
    async () => void store.dispatch(getBaseballGame.fulfilled(response as never, { arg: 'g', requestId: '' } as never)),
  );
  expect(getShownScores()).toEqual(['7', '7', '7', '7']);

  // The lineup results are refetched too, and the lineup's new total is shown.
  expect(mockResultsRequestCount).toBe(1);
  act(() => receiveResults(84.3));
  expect(getTexts()).toContain('84.3 pts');

  // After an unrelated state change, the selector must return the same arrays, even with several modals open, so that
  // the modals don't re-render.
  const selectGameLists = () => ['pg', 'qg'].map((id) => selectBaseballPlayerGameStats(store.getState(), id));
  const initialGameLists = selectGameLists();
  act(() => void store.dispatch(setUser({ isConnected: true })));
  selectGameLists().forEach((list, i) => expect(list).toBe(initialGameLists[i]));
});

test.each<[Sports, RouteName, ComponentType<any>]>([
  [Sports.VexaloBasketball, 'BasketballPlayersStats', BasketballPlayersStatsModal],
  [Sports.VexaloBaseball, 'BaseballPlayersStats', BaseballPlayersStatsModal],
])("refreshes a %s player's game every minute from its start until it ends", async (sport, routeName, Modal) => {
  jest.useFakeTimers();
  const store = createStore();
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
  const kickOff = new Date(Date.now() + 3 * ONE_MINUTE_AS_MS).toISOString();
  const receiveGame = (Status: GameStatus) => {
    const game = { GameId: 'g', GameTime: kickOff, Status };
    const playersMap = { g: [{ player, stats: { gameId: 'g', GameId: 'g' } }] };
    const response = { games: [{ game }], gameweek: LIVE_GAMEWEEK, playersMap, sport, timestamp: '' };
    store.dispatch(fetchGames.fulfilled(response, { arg: undefined, requestId: '' }));
  };
  const countRequestsDuring = async (minutes: number) => {
    mockGameRequestCount = 0;
    await act(async () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS));
    return mockGameRequestCount;
  };
  receiveGame(GameStatus.scheduled);
  renderScreen(routeName, Modal, {
    params: { playersIds: ['pg'], initialPlayerId: 'pg' },
    store,
  });
  expect(await countRequestsDuring(2)).toBe(0);
  expect(await countRequestsDuring(2)).toBeGreaterThan(0);
  await act(async () => receiveGame(GameStatus.inProgress));
  expect(await countRequestsDuring(3)).toBe(3);
  await act(async () => receiveGame(GameStatus.closed));
  expect(await countRequestsDuring(3)).toBe(0);
});

test("starts refreshing a player's second game once it begins", async () => {
  jest.useFakeTimers();
  const store = createStore();
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
  const games = [
    { GameId: 'g', game: { GameId: 'g', GameTime: minutesFromNow(-1440), Status: GameStatus.closed } },
    { GameId: 'h', game: { GameId: 'h', GameTime: minutesFromNow(2), Status: GameStatus.scheduled } },
  ];
  const lineups = { lineups: [{ lineup: { lineupId: 'l', score: 1 }, cards: [{ player, games }] }] };
  const meta = { arg: undefined, requestId: '' };
  store.dispatch(
    fetchBaseballLineupsResults.fulfilled({ lineups, gameweek: LIVE_GAMEWEEK, managerSlug: 'marie' }, meta),
  );
  renderScreen('BaseballPlayersStats', BaseballPlayersStatsModal, {
    params: { playersIds: ['pg'], initialPlayerId: 'pg', showAllGames: true },
    store,
  });
  mockGameRequestCount = 0;
  await act(async () => jest.advanceTimersByTime(ONE_MINUTE_AS_MS));
  expect(mockGameRequestCount).toBe(0);
  await act(async () => jest.advanceTimersByTime(3 * ONE_MINUTE_AS_MS));
  expect(mockGameRequestCount).toBeGreaterThan(0);
});
