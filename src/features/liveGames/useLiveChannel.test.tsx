import { Sports } from '@/constants/sports';
import { render } from '@/testing/render';
import { useLiveChannel } from './useLiveChannel';

const mockFollowed = new Set<string>();
const mockAsked: unknown[][] = [];
jest.mock('@/store/liveGames/operations', () => ({
  updateGame: (...asked: unknown[]) => ({ type: `asked ${mockAsked.push(asked)}` }),
}));
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/platform/realTime', () => ({
  PusherConnectionStates: {},
  getPusherState: () => 'DISCONNECTED',
  realTime: {
    connect: () => {},
    disconnect: () => {},
    subscribe: (channel: string, _: unknown, onFollowed: (isAgain: boolean) => void) => {
      mockFollowed.add(channel);
      onFollowed(false);
    },
    unsubscribe: (channel: string) => mockFollowed.delete(channel),
  },
}));

const GameView = ({ sport = Sports.VexaloBaseball }: { sport?: Parameters<typeof useLiveChannel>[0] }) => {
  useLiveChannel(sport, 'g1', true);
  return null;
};

test('a game that two tabs show is followed until both are left', () => {
  const games = (...tabs: string[]) => tabs.map((tab) => <GameView key={tab} />);
  const { rerender } = render(<>{games('center', 'scout')}</>);
  expect(mockFollowed.size).toBe(1);
  rerender(<>{games('center')}</>);
  expect(mockFollowed.size).toBe(1);
  rerender(<>{games()}</>);
  expect(mockFollowed.size).toBe(0);
});

test('what has happened in a basketball game since its answer is asked for, however new that is', () => {
  render(<GameView sport={Sports.VexaloBasketball} />);
  expect(mockAsked.at(-1)).toEqual(['g1', Sports.VexaloBasketball, false]);
});
