import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { RouteName } from '@/platform/navigation';
import { fetchGames } from '@/store/games/operationTypes';
import { selectBaseballGamesOfPlayer } from '@/store/games/selectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getBaseballGame } from '@/store/liveGames/operationTypes';
import { fetchBaseballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballPlayersStatsModal } from './americanPlayerStats/BaseballPlayersStatsModal';
import { BasketballPlayersStatsModal } from './americanPlayerStats/BasketballPlayersStatsModal';

let mockAsked = 0;
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@/store/liveGames/operations', () => ({
  ...jest.requireActual<object>('@/store/liveGames/operations'),
  updateGame: () => ({ type: `asked ${(mockAsked += 1)}` }),
}));

let mockResultsAsked = 0;
jest.mock('@/store/results/lineupsOperations', () => ({
  ...jest.requireActual<object>('@/store/results/lineupsOperations'),
  updateLineupsResults: () => ({ type: `results asked ${(mockResultsAsked += 1)}` }),
}));

const at = (minutes: number) => new Date(Date.now() + minutes * ONE_MINUTE_AS_MS).toISOString();
const GAMEWEEK = buildGameweek(560, at(-1440), at(1440), { sport: Sports.VexaloBaseball });

test('a baseball player who was opened from a lineup follows his game, also in the list of his games', async () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(fullGameweeksReceived([GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
  const row = (GameId: string, Status: GameStatus) => ({ GameId, Status, GameTime: new Date().toISOString() });
  const games = [
    { GameId: 'g', Score: 3, game: row('g', GameStatus.inProgress) },
    { GameId: 'h', Score: 0, game: row('h', GameStatus.scheduled) },
  ];
  const other = { player: { ...player, PlayerId: 'q' }, games: games.slice(0, 1) };
  const tellResults = (score: number) => {
    const lineups = { lineups: [{ lineup: { lineupId: 'l', score }, cards: [{ player, games }, other] }] };
    const meta = { arg: undefined, requestId: '' };
    store.dispatch(fetchBaseballLineupsResults.fulfilled({ lineups, gameweek: GAMEWEEK, managerSlug: 'marie' }, meta));
  };
  tellResults(80);
  renderScreen('BaseballPlayersStats', BaseballPlayersStatsModal, {
    params: { playersIds: ['pg'], initialPlayerId: 'pg', showAllGames: true },
    store,
  });
  const scores = () => shownTexts().filter((text) => ['3', '7'].includes(text));
  expect(scores()).toEqual(['3', '3', '3']);
  const answer = {
    game: { game: games[0]!.game },
    home: {
      positions: {
        hitters: [{ player, GameId: 'g', Score: 7, manager_details: { lineups: [{ lineup: { lineupId: 'l' } }] } }],
      },
    },
  };
  await act(
    async () => void store.dispatch(getBaseballGame.fulfilled(answer as never, { arg: 'g', requestId: '' } as never)),
  );
  expect(scores()).toEqual(['7', '7', '7', '7']);

  // So does the total of the lineup.
  expect(mockResultsAsked).toBe(1);
  act(() => tellResults(84.3));
  expect(shownTexts()).toContain('84.3 pts');

  // What happens elsewhere draws nothing anew, in whatever number of sheets.
  const lists = () => ['pg', 'qg'].map((id) => selectBaseballGamesOfPlayer(store.getState(), id));
  const before = lists();
  act(() => void store.dispatch(setUser({ isConnected: true })));
  lists().forEach((list, i) => expect(list).toBe(before[i]));
});

test.each<[Sports, RouteName, ComponentType<any>]>([
  [Sports.VexaloBasketball, 'BasketballPlayersStats', BasketballPlayersStatsModal],
  [Sports.VexaloBaseball, 'BaseballPlayersStats', BaseballPlayersStatsModal],
])(
  'a player’s sheet of %s asks for his game each minute from its kick-off until it has ended',
  async (sport, name, Sheet) => {
    jest.useFakeTimers();
    const store = createStore();
    const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
    const kickOff = new Date(Date.now() + 3 * ONE_MINUTE_AS_MS).toISOString();
    const tell = (Status: GameStatus) => {
      const game = { GameId: 'g', GameTime: kickOff, Status };
      const playersMap = { g: [{ player, stats: { gameId: 'g', GameId: 'g' } }] };
      const answer = { games: [{ game }], gameweek: LIVE_GAMEWEEK, playersMap, sport, timestamp: '' };
      store.dispatch(fetchGames.fulfilled(answer, { arg: undefined, requestId: '' }));
    };
    const askedIn = async (minutes: number) => {
      mockAsked = 0;
      await act(async () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS));
      return mockAsked;
    };
    tell(GameStatus.scheduled);
    renderScreen(name, Sheet, {
      params: { playersIds: ['pg'], initialPlayerId: 'pg' },
      store,
    });
    expect(await askedIn(2)).toBe(0);
    expect(await askedIn(2)).toBeGreaterThan(0);
    await act(async () => tell(GameStatus.inProgress));
    expect(await askedIn(3)).toBe(3);
    await act(async () => tell(GameStatus.closed));
    expect(await askedIn(3)).toBe(0);
  },
);

test('a sheet with all games of a player also begins with the one that isn’t chosen', async () => {
  jest.useFakeTimers();
  const store = createStore();
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'C' };
  const games = [
    { GameId: 'g', game: { GameId: 'g', GameTime: at(-1440), Status: GameStatus.closed } },
    { GameId: 'h', game: { GameId: 'h', GameTime: at(2), Status: GameStatus.scheduled } },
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
  mockAsked = 0;
  await act(async () => jest.advanceTimersByTime(ONE_MINUTE_AS_MS));
  expect(mockAsked).toBe(0);
  await act(async () => jest.advanceTimersByTime(3 * ONE_MINUTE_AS_MS));
  expect(mockAsked).toBeGreaterThan(0);
});
