import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Sports } from '@/constants/sports';
import { selectDeferredLink } from '@/store/linking/selectors';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { useNotificationsListener } from './useNotificationsListener';

const mockDevice = { tapped: undefined as object | undefined, isHidden: (_text: string) => false };
jest.mock('@/platform/notifications', () => ({
  useTappedNotificationData: () => mockDevice.tapped,
  showForegroundNotifications: (isHidden: typeof mockDevice.isHidden) => {
    mockDevice.isHidden = isHidden;
  },
}));

const Screen = () => {
  useNotificationsListener();
  return null;
};
const GOAL_TEXT = 'Goal! Arsenal 1 - 0 Chelsea (f02450000)';

test.each([
  ['the football game that it is about', true, 'Game', { gameId: 'f02450000' }],
  ['another game', false, 'Game', { gameId: 'f02450001' }],
  ['a game of another sport', false, 'Game', { gameId: 'f02450000', sport: Sports.VexaloBasketball }],
  ['a bottom sheet', false, 'GameNotifications', { gameId: 'f02450000' }],
] as const)('hides a game notification while %s is open: %s', (_, isHidden, name, params) => {
  renderScreen(name, Screen, { params });
  expect(mockDevice.isHidden(GOAL_TEXT)).toBe(isHidden);
});

test.each([
  [{ inAppUrl: 'game/f02450000', webViewUrl: 'https://vexalo.example' }, 'quillbit://game/f02450000', []],
  [{ webViewUrl: 'https://vexalo.example' }, '', [['https://vexalo.example']]],
  [{ inAppUrl: 5 }, '', []],
])('opens at most one link after a tap on a notification with %j', async (tapped, deferredLink, openedUrls) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openUrl = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  mockDevice.tapped = tapped;
  const { store } = render(<Screen />);
  await waitFor(() => expect(openUrl.mock.calls).toEqual(openedUrls));
  expect(selectDeferredLink(store.getState())).toBe(deferredLink);
});
