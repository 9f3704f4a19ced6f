import { Sports } from '@/constants/sports';
import { render } from '@/testing/render';
import { useLiveChannel } from './useLiveChannel';

const mockFollowed = new Set<string>();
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
    subscribe: (channel: string) => mockFollowed.add(channel),
    unsubscribe: (channel: string) => mockFollowed.delete(channel),
  },
}));

const GameView = () => {
  useLiveChannel(Sports.VexaloBaseball, 'g1', true);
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
