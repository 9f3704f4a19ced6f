import { Sports } from '@/constants/sports';
import { render } from '@/testing/render';
import { useLiveChannel } from './useLiveChannel';

const mockChannels = new Set<string>();
const mockUpdateCalls: unknown[][] = [];
jest.mock('@/store/liveGames/operations', () => ({
  updateGame: (...args: unknown[]) => ({ type: `updateGame/${mockUpdateCalls.push(args)}` }),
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
    subscribe: (channel: string, _: unknown, onSubscribed: (isReconnect: boolean) => void) => {
      mockChannels.add(channel);
      onSubscribed(false);
    },
    unsubscribe: (channel: string) => mockChannels.delete(channel),
  },
}));

const GameView = ({ sport = Sports.VexaloBaseball }: { sport?: Parameters<typeof useLiveChannel>[0] }) => {
  useLiveChannel(sport, 'g1', true);
  return null;
};

test('stays subscribed to a game shown in two tabs until both are closed', () => {
  const renderGames = (...tabs: string[]) => tabs.map((tab) => <GameView key={tab} />);
  const { rerender } = render(<>{renderGames('center', 'scout')}</>);
  expect(mockChannels.size).toBe(1);
  rerender(<>{renderGames('center')}</>);
  expect(mockChannels.size).toBe(1);
  rerender(<>{renderGames()}</>);
  expect(mockChannels.size).toBe(0);
});

test("fetches a basketball game when it's subscribed to, even if its data is recent", () => {
  render(<GameView sport={Sports.VexaloBasketball} />);
  expect(mockUpdateCalls.at(-1)).toEqual(['g1', Sports.VexaloBasketball, false]);
});
