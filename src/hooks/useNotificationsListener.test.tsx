import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Sports } from '@/constants/sports';
import { selectDeferredLink } from '@/store/linking/selectors';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { useNotificationsListener } from './useNotificationsListener';

const mockPhone = { tapped: undefined as object | undefined, isHidden: (_text: string) => false };
jest.mock('@/platform/notifications', () => ({
  useTappedNotification: () => mockPhone.tapped,
  presentNotifications: (isHidden: typeof mockPhone.isHidden) => {
    mockPhone.isHidden = isHidden;
  },
}));

const Screen = () => {
  useNotificationsListener();
  return null;
};
const GOAL = 'Goal! Arsenal 1 - 0 Chelsea (f02450000)';

test.each([
  ['the football game that it is about', true, 'Game', { gameId: 'f02450000' }],
  ['another game', false, 'Game', { gameId: 'f02450001' }],
  ['a game of another sport', false, 'Game', { gameId: 'f02450000', sport: Sports.VexaloBasketball }],
  ['a sheet', false, 'GameNotifications', { gameId: 'f02450000' }],
] as const)('whoever looks at %s is spared a notification: %s', (_, isHidden, name, params) => {
  renderScreen(name, Screen, { params });
  expect(mockPhone.isHidden(GOAL)).toBe(isHidden);
});

test.each([
  [{ inAppUrl: 'game/f02450000', webViewUrl: 'https://vexalo.example' }, 'quillbit://game/f02450000', []],
  [{ webViewUrl: 'https://vexalo.example' }, '', [['https://vexalo.example']]],
  [{ inAppUrl: 5 }, '', []],
])('a tap on a notification with %j opens one thing', async (tapped, link, opened) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  mockPhone.tapped = tapped;
  const { store } = render(<Screen />);
  await waitFor(() => expect(open.mock.calls).toEqual(opened));
  expect(selectDeferredLink(store.getState())).toBe(link);
});
