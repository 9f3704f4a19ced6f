import { act, screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { getBasketballGame, newBasketballPlayEventReceived } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { LiveGame } from './LiveGame';

let mockState = 'CONNECTED';
let mockAsked = 0;
const mockListeners = new Set<() => void>();
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@/platform/realTime', () => ({
  PusherConnectionStates: { Connected: 'CONNECTED', Connecting: 'CONNECTING' },
  getPusherState: () => mockState,
  realTime: {
    connect: () => {},
    disconnect: () => {},
    subscribe: () => {},
    unsubscribe: () => {},
    onStateChange: (changed: () => void) => {
      mockListeners.add(changed);
      return () => mockListeners.delete(changed);
    },
  },
}));
jest.mock('@/store/liveGames/operations', () => ({
  ...jest.requireActual<object>('@/store/liveGames/operations'),
  updateGame: () => ({ type: `asked ${(mockAsked += 1)}` }),
}));

test('a basketball game is asked for each minute before its start, while its events cannot come, and once they end it', async () => {
  jest.useFakeTimers();
  const store = createStore();
  const game = { GameId: 'g1', GameTime: new Date().toISOString(), Status: GameStatus.scheduled };
  store.dispatch(getBasketballGame.fulfilled({ game: { game } }, { arg: 'g1', requestId: '' }));
  renderScreen('Game', LiveGame, { params: { gameId: 'g1', sport: Sports.VexaloBasketball }, store });
  const askedIn = async (minutes: number) => {
    mockAsked = 0;
    await act(async () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS));
    return mockAsked;
  };
  const connection = (state: string) =>
    act(async () => {
      mockState = state;
      mockListeners.forEach((changed) => changed());
    });
  expect(await askedIn(3)).toBe(3);
  const hear = (gameStatus: GameStatus, sequence: number) =>
    act(async () => {
      const play = { sequence, homeScore: 2 };
      store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus, play }));
    });
  await hear(GameStatus.inProgress, 1);
  expect(await askedIn(9)).toBe(0);
  await connection('RECONNECTING');
  expect(await askedIn(3)).toBe(3);
  await connection('CONNECTED');
  expect(await askedIn(9)).toBe(0);
  await hear(GameStatus.closed, 2);
  expect(await askedIn(3)).toBe(3);
  await act(async () => {
    const ended = { game: { ...game, Status: GameStatus.closed } };
    store.dispatch(getBasketballGame.fulfilled({ game: ended }, { arg: 'g1', requestId: '' }));
  });
  expect(await askedIn(9)).toBe(0);
});

test.each(['constructor', 'vl_chess'])('a link that names %s as its sport finds no game', (sport) => {
  renderScreen('Game', LiveGame, { params: { gameId: 'g1', sport: sport as Sports } });
  expect(screen.getByText('No game found')).toBeTruthy();
});
