import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Locales } from '@/constants/locales';
import { Body } from '@/kit/text/Body';
import { getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { navigateInTab, navigationRef } from '@/platform/navigation';
import { setDeferredLink } from '@/store/linking/linkingSlice';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setSnackbar, setUndoDeleteAllPriceAlertsRequestId } from '@/store/utils/utilsSlice';
import { setAppActive } from '@/testing/appState';
import { render } from '@/testing/render';
import { Navigation } from './Navigation';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
const mockPage = ({ route }: { route: { name: string; params?: object } }) => (
  <Body>{`${route.name} ${Object.values(route.params ?? {}).join(' ')}`}</Body>
);
jest.mock('@/features/playerPage/routes', () => ({
  playerPage: {
    SelectedPlayer: { tabs: ['MarketNavigator', 'GalleryNavigator'], screen: () => mockPage },
    Game: { tabs: ['GameweekCenterNavigator'], screen: () => mockPage },
  },
}));
jest.mock('@/features/settings/routes', () => ({ settings: { Settings: { screen: () => mockPage } } }));

const fetchSpy = jest.spyOn(globalThis, 'fetch');
beforeEach(() => fetchSpy.mockResolvedValue({ status: 204, headers: new Headers() } as Response));

const openApp = async (user: Parameters<typeof setUser>[0], link?: string) => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(link ?? null);
  const store = createStore();
  store.dispatch(setUser(user));
  render(<Navigation routingInstrumentation={undefined} />, store);
  await act(async () => {});
  return store;
};
const SIGNED_IN_USER = { isConnected: true, termsAccepted: true };
const getCurrentRouteName = () => navigationRef.getCurrentRoute()?.name;
const selectTab = (title: string) => fireEvent.press(screen.getByRole('tab', { name: title }));
const push = (name: 'SelectedPlayer', params: { id: string }) =>
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name, params } }));

test.each([
  [{ isConnected: false }, 'Login'],
  [{ isConnected: true, termsAccepted: false }, 'AccountCreation'],
  [SIGNED_IN_USER, 'GameweekCenter'],
])('a user with %o starts on %s', async (user, expectedRoute) => {
  await openApp(user);
  expect(getCurrentRouteName()).toBe(expectedRoute);
});

test('removes the sign-in screen as soon as the user signs in', async () => {
  const store = await openApp({ isConnected: false });
  const button = () => screen.queryByText('Log in with Vexalo', { includeHiddenElements: true });
  expect(button()).not.toBeNull();
  await act(async () => void store.dispatch(setUser(SIGNED_IN_USER)));
  expect(button()).toBeNull();
});

test.each([
  ['quillbit://?code=12', 'Login failed, please try again.'], // the sign-in fails, because no server accepts the code
  ['quillbit://game/f02450000', undefined],
])(
  'if the app was killed while the sign-in page was open, opening it with %s shows the message %s',
  async (link, message) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    await setAsyncStorageKey('isSignInPageOpen', true);
    await openApp({ isConnected: false }, link);
    await waitFor(async () => expect(await getAsyncStorageKey('isSignInPageOpen')).toBe(false));
    await act(async () => {});
    await waitFor(() => expect(screen.queryByRole('alert')?.props.children).toBe(message));
  },
);

test('embeds a page of another feature in a screen', async () => {
  await openApp(SIGNED_IN_USER);
  selectTab('Scout');
  selectTab('Players watchlists');
  expect(await screen.findAllByRole('radio', { name: 'Community' })).toHaveLength(1);
});

test('closes all pages when the user signs out', async () => {
  const store = await openApp(SIGNED_IN_USER);
  selectTab('Market');
  push('SelectedPlayer', { id: 'p1' });
  act(() => navigationRef.navigate('Settings'));
  act(() => void store.dispatch(setUser({ isConnected: false })));
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'Login' }]);
});

test.each([
  ['Market', 'SelectedPlayer'],
  ['My club', 'UserGallery'],
])('returning to the tab "%s" shows %s', async (title, expectedRoute) => {
  await openApp(SIGNED_IN_USER);
  selectTab(title);
  push('SelectedPlayer', { id: 'p1' });
  expect(getCurrentRouteName()).toBe('SelectedPlayer');
  selectTab('Scout');
  expect(getCurrentRouteName()).toBe('ScoutPlayers');
  selectTab(title);
  expect(getCurrentRouteName()).toBe(expectedRoute);
});

test.each([
  ['View player info', 'FootballPlayersStats', { playerId: 'p1' }, 'SelectedPlayer', 'MarketPage'],
  ['Leaderboards', 'ShareLineupMenuModal', { tournamentId: 't1' }, 'Leaderboards', 'GameweekCenter'],
] as const)(
  '"%s" in a sheet closes the sheet and the screen below it, and opens a page in a tab',
  async (button, sheetRoute, params, page, routeBelow) => {
    await openApp(SIGNED_IN_USER);
    selectTab('Market');
    act(() => navigationRef.navigate('Settings'));
    await act(async () => navigationRef.dispatch(StackActions.push(sheetRoute, params)));
    await act(async () => fireEvent.press(screen.getByText(button)));
    expect(getCurrentRouteName()).toBe(page);
    await act(async () => navigationRef.goBack());
    expect(getCurrentRouteName()).toBe(routeBelow);
  },
);

test('returns to the lineups from a leaderboard that was opened from a lineup', async () => {
  await openApp(SIGNED_IN_USER);
  act(() => navigateInTab('GameweekCenterNavigator', 'Leaderboards', undefined));
  await act(async () => navigationRef.dispatch(StackActions.push('Lineups')));
  await act(async () => navigationRef.dispatch(StackActions.push('ShareLineupMenuModal', { tournamentId: 't1' })));
  await act(async () => fireEvent.press(screen.getByText('Leaderboards')));
  expect(getCurrentRouteName()).toBe('Leaderboards');
  await act(async () => navigationRef.goBack());
  expect(getCurrentRouteName()).toBe('Lineups');
});

test('returning to the lineup builder from another tab shows the tab bar', async () => {
  await openApp(SIGNED_IN_USER);
  const isTabBarShown = () => !!screen.queryByRole('tab', { name: 'Market' });
  act(() => navigateInTab('LineupBuilderNavigator', 'LineupSelection', undefined));
  expect(isTabBarShown()).toBe(false);
  await act(async () => navigationRef.goBack());
  selectTab('My club');
  push('SelectedPlayer', { id: 'p1' });
  selectTab('LU Builder');
  expect(isTabBarShown()).toBe(true);
});

test('keeps the open page when the language changes', async () => {
  const store = await openApp(SIGNED_IN_USER);
  act(() => navigateInTab('MarketNavigator', 'SelectedPlayer', { id: 'p1' }));
  selectTab('Scout');
  act(() => void store.dispatch(setUser({ locale: Locales.fr })));
  expect(getCurrentRouteName()).toBe('ScoutPlayers');
});

test('keeps the open page but remounts it when the user returns in another time zone', async () => {
  let [winterOffset, summerOffset] = [-60, -120]; // Paris
  const cachedOffsets = new Map<number, number>();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    const timestamp = this.getTime();
    const offset = cachedOffsets.get(timestamp) ?? (this.getMonth() === 6 ? summerOffset : winterOffset);
    cachedOffsets.delete(timestamp);
    cachedOffsets.set(timestamp, offset);
    const [oldest = 0] = cachedOffsets.keys();
    if (cachedOffsets.size > 32) cachedOffsets.delete(oldest); // the native JavaScript engine caches offsets like this
    return offset;
  });
  await openApp(SIGNED_IN_USER);
  act(() => navigateInTab('MarketNavigator', 'SelectedPlayer', { id: 'p1' }));
  const getPage = () => screen.getByText('SelectedPlayer p1');
  const leaveAndReturn = async () => {
    act(() => setAppActive(false));
    await act(async () => {
      setAppActive(true);
      await new Promise((resolve) => setTimeout(resolve));
    });
  };
  const page = getPage();
  await leaveAndReturn();
  expect(getPage()).toBe(page);
  [winterOffset, summerOffset] = [-60, -60]; // Algiers
  await leaveAndReturn();
  expect(getPage()).not.toBe(page);
});

test.each([
  ['quillbit://game/123', 'Game', { gameId: '123' }],
  ['quillbit://game/a%2Fb/vl_basketball', 'Game', { gameId: 'a/b', sport: 'vl_basketball' }],
  ['quillbit://settings', 'GameweekCenter', undefined],
])('the link %s opens %s', async (link, name, params) => {
  await openApp(SIGNED_IN_USER, link);
  expect(navigationRef.getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

test('opens a link that was tapped while signed out as soon as the user has signed in', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const store = await openApp({ isConnected: false });
  await act(async () => void store.dispatch(setDeferredLink('quillbit://game/123')));
  expect(openUrl).not.toHaveBeenCalled();
  await act(async () => void store.dispatch(setUser(SIGNED_IN_USER)));
  expect(openUrl).toHaveBeenCalledWith('quillbit://game/123');
  expect(store.getState().linking.deferredLink).toBe('');
});

test('shows a message only once, and reverts the change when the user taps "Undo"', async () => {
  const store = await openApp(SIGNED_IN_USER);
  act(() => {
    store.dispatch(setUndoDeleteAllPriceAlertsRequestId('u1'));
    store.dispatch(setSnackbar({ message: 'Price alerts will be deleted', forceDark: false }));
  });
  expect(store.getState().utils).toMatchObject({ snackbarMessage: '', undoDeleteAllPriceAlertsRequestId: '' });
  screen.getByText('Price alerts will be deleted');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Undo' })));
  const undoUrl = expect.stringMatching(/user\/priceAlerts\/all\/undo\?id=u1$/);
  expect(fetchSpy).toHaveBeenCalledWith(undoUrl, expect.objectContaining({ method: 'PUT' }));
  expect(screen.queryByText('Price alerts will be deleted')).toBeNull();
});
