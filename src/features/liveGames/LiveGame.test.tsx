import { act, screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { getBasketballGame, newBasketballPlayEventReceived } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { LiveGame } from './LiveGame';

let mockConnectionState = 'CONNECTED';
let mockRequestCount = 0;
const mockListeners = new Set<() => void>();
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@/platform/realTime', () => ({
  PusherConnectionStates: { Connected: 'CONNECTED', Connecting: 'CONNECTING' },
  getPusherState: () => mockConnectionState,
  realTime: {
    connect: () => {},
    disconnect: () => {},
    subscribe: () => {},
    unsubscribe: () => {},
    onStateChange: (listener: () => void) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));
jest.mock('@/store/liveGames/operations', () => ({
  ...jest.requireActual<object>('@/store/liveGames/operations'),
  updateGame: () => ({ type: `updateGame/${(mockRequestCount += 1)}` }),
}));

test('refetches a basketball game every minute, except while live events arrive and after the final result', async () => {
  jest.useFakeTimers();
  const store = createStore();
  const game = { GameId: 'g1', GameTime: new Date().toISOString(), Status: GameStatus.scheduled };
  store.dispatch(getBasketballGame.fulfilled({ game: { game } }, { arg: 'g1', requestId: '' }));
  renderScreen('Game', LiveGame, { params: { gameId: 'g1', sport: Sports.VexaloBasketball }, store });
  const countRequestsDuring = async (minutes: number) => {
    mockRequestCount = 0;
    await act(async () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS));
    return mockRequestCount;
  };
  const setConnectionState = (state: string) =>
    act(async () => {
      mockConnectionState = state;
      mockListeners.forEach((listener) => listener());
    });
  expect(await countRequestsDuring(3)).toBe(3);
  const receivePlay = (gameStatus: GameStatus, sequence: number) =>
    act(async () => {
      const play = { sequence, homeScore: 2 };
      store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus, play }));
    });
  await receivePlay(GameStatus.inProgress, 1);
  expect(await countRequestsDuring(9)).toBe(0);
  await setConnectionState('RECONNECTING');
  expect(await countRequestsDuring(3)).toBe(3);
  await setConnectionState('CONNECTED');
  expect(await countRequestsDuring(9)).toBe(0);
  await receivePlay(GameStatus.closed, 2);
  expect(await countRequestsDuring(3)).toBe(3);
  await act(async () => {
    const endedGame = { game: { ...game, Status: GameStatus.closed } };
    store.dispatch(getBasketballGame.fulfilled({ game: endedGame }, { arg: 'g1', requestId: '' }));
  });
  expect(await countRequestsDuring(9)).toBe(0);
});

test.each(['constructor', 'vl_chess'])('shows "No game found" for a link with the sport %s', (sport) => {
  renderScreen('Game', LiveGame, { params: { gameId: 'g1', sport: sport as Sports } });
  expect(screen.getByText('No game found')).toBeTruthy();
});
