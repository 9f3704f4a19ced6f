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
import { comeToFront } from '@/testing/appState';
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

const asked = jest.spyOn(globalThis, 'fetch');
beforeEach(() => asked.mockResolvedValue({ status: 204, headers: new Headers() } as Response));

const open = async (user: Parameters<typeof setUser>[0], link?: string) => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(link ?? null);
  const store = createStore();
  store.dispatch(setUser(user));
  render(<Navigation routingInstrumentation={undefined} />, store);
  await act(async () => {});
  return store;
};
const MANAGER = { isConnected: true, termsAccepted: true };
const shown = () => navigationRef.getCurrentRoute()?.name;
const choose = (title: string) => fireEvent.press(screen.getByRole('tab', { name: title }));
const push = (name: 'SelectedPlayer', params: { id: string }) =>
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name, params } }));

test.each([
  [{ isConnected: false }, 'Login'],
  [{ isConnected: true, termsAccepted: false }, 'AccountCreation'],
  [MANAGER, 'GameweekCenter'],
])('for %o the app starts with %s', async (user, first) => {
  await open(user);
  expect(shown()).toBe(first);
});

test('the first page comes up over no sign-in, however long it takes', async () => {
  const store = await open({ isConnected: false });
  const button = () => screen.queryByText('Log in with Vexalo', { includeHiddenElements: true });
  expect(button()).not.toBeNull();
  await act(async () => void store.dispatch(setUser(MANAGER)));
  expect(button()).toBeNull();
});

test.each([
  ['quillbit://?code=12', 'Login failed, please try again.'], // no server is there to take it
  ['quillbit://game/f02450000', undefined],
])('started by %s after the end behind its sign-in page, the app tells %s', async (link, told) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await setAsyncStorageKey('isSignInPageOpen', true);
  await open({ isConnected: false }, link);
  await waitFor(async () => expect(await getAsyncStorageKey('isSignInPageOpen')).toBe(false));
  await act(async () => {});
  await waitFor(() => expect(screen.queryByRole('alert')?.props.children).toBe(told));
});

test('a screen shows a page of another feature inside itself', async () => {
  await open(MANAGER);
  choose('Scout');
  choose('Players watchlists');
  expect(await screen.findAllByRole('radio', { name: 'Community' })).toHaveLength(1);
});

test('signing out removes every page', async () => {
  const store = await open(MANAGER);
  choose('Market');
  push('SelectedPlayer', { id: 'p1' });
  act(() => navigationRef.navigate('Settings'));
  act(() => void store.dispatch(setUser({ isConnected: false })));
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'Login' }]);
});

test.each([
  ['Market', 'SelectedPlayer'],
  ['My club', 'UserGallery'],
])('the tab "%s" comes back with %s', async (title, expected) => {
  await open(MANAGER);
  choose(title);
  push('SelectedPlayer', { id: 'p1' });
  expect(shown()).toBe('SelectedPlayer');
  choose('Scout');
  expect(shown()).toBe('ScoutPlayers');
  choose(title);
  expect(shown()).toBe(expected);
});

test.each([
  ['View player info', 'FootballPlayersStats', { playerId: 'p1' }, 'SelectedPlayer', 'MarketPage'],
  ['Leaderboards', 'ShareLineupMenuModal', { tournamentId: 't1' }, 'Leaderboards', 'GameweekCenter'],
] as const)(
  '"%s" leads out of a sheet above another one to a page of a tab',
  async (button, sheet, params, page, below) => {
    await open(MANAGER);
    choose('Market');
    act(() => navigationRef.navigate('Settings'));
    await act(async () => navigationRef.dispatch(StackActions.push(sheet, params)));
    await act(async () => fireEvent.press(screen.getByText(button)));
    expect(shown()).toBe(page);
    await act(async () => navigationRef.goBack());
    expect(shown()).toBe(below);
  },
);

test('a ranking that a lineup has led to leads back to the lineups', async () => {
  await open(MANAGER);
  act(() => navigateInTab('GameweekCenterNavigator', 'Leaderboards', undefined));
  await act(async () => navigationRef.dispatch(StackActions.push('Lineups')));
  await act(async () => navigationRef.dispatch(StackActions.push('ShareLineupMenuModal', { tournamentId: 't1' })));
  await act(async () => fireEvent.press(screen.getByText('Leaderboards')));
  expect(shown()).toBe('Leaderboards');
  await act(async () => navigationRef.goBack());
  expect(shown()).toBe('Lineups');
});

test('whoever has chosen cards comes back from another tab to drafts with the tabs below', async () => {
  await open(MANAGER);
  const isBarShown = () => !!screen.queryByRole('tab', { name: 'Market' });
  act(() => navigateInTab('LineupBuilderNavigator', 'LineupSelection', undefined));
  expect(isBarShown()).toBe(false);
  await act(async () => navigationRef.goBack());
  choose('My club');
  push('SelectedPlayer', { id: 'p1' });
  choose('LU Builder');
  expect(isBarShown()).toBe(true);
});

test('another language leaves open what is open', async () => {
  const store = await open(MANAGER);
  act(() => navigateInTab('MarketNavigator', 'SelectedPlayer', { id: 'p1' }));
  choose('Scout');
  act(() => void store.dispatch(setUser({ locale: Locales.fr })));
  expect(shown()).toBe('ScoutPlayers');
});

test('whoever comes back in another time zone finds his page open, and drawn anew', async () => {
  let [winter, summer] = [-60, -120]; // Paris
  const remembered = new Map<number, number>();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    const day = this.getTime();
    const answer = remembered.get(day) ?? (this.getMonth() === 6 ? summer : winter);
    remembered.delete(day);
    remembered.set(day, answer);
    const [oldest = 0] = remembered.keys();
    if (remembered.size > 32) remembered.delete(oldest); // as a phone does
    return answer;
  });
  await open(MANAGER);
  act(() => navigateInTab('MarketNavigator', 'SelectedPlayer', { id: 'p1' }));
  const getPage = () => screen.getByText('SelectedPlayer p1');
  const leave = async () => {
    act(() => comeToFront(false));
    await act(async () => {
      comeToFront(true);
      await new Promise((resolve) => setTimeout(resolve));
    });
  };
  const page = getPage();
  await leave();
  expect(getPage()).toBe(page);
  [winter, summer] = [-60, -60]; // Algiers
  await leave();
  expect(getPage()).not.toBe(page);
});

test.each([
  ['quillbit://game/123', 'Game', { gameId: '123' }],
  ['quillbit://game/a%2Fb/vl_basketball', 'Game', { gameId: 'a/b', sport: 'vl_basketball' }],
  ['quillbit://settings', 'GameweekCenter', undefined],
])('the link %s opens %s', async (link, name, params) => {
  await open(MANAGER, link);
  expect(navigationRef.getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

test('a link that was tapped while signed out is opened after the sign-in', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const store = await open({ isConnected: false });
  await act(async () => void store.dispatch(setDeferredLink('quillbit://game/123')));
  expect(openUrl).not.toHaveBeenCalled();
  await act(async () => void store.dispatch(setUser(MANAGER)));
  expect(openUrl).toHaveBeenCalledWith('quillbit://game/123');
  expect(store.getState().linking.deferredLink).toBe('');
});

test('a message shows once, and what it undoes is what it was shown with', async () => {
  const store = await open(MANAGER);
  act(() => {
    store.dispatch(setUndoDeleteAllPriceAlertsRequestId('u1'));
    store.dispatch(setSnackbar({ message: 'Price alerts will be deleted', forceDark: false }));
  });
  expect(store.getState().utils).toMatchObject({ snackbarMessage: '', undoDeleteAllPriceAlertsRequestId: '' });
  screen.getByText('Price alerts will be deleted');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Undo' })));
  const undone = expect.stringMatching(/user\/priceAlerts\/all\/undo\?id=u1$/);
  expect(asked).toHaveBeenCalledWith(undone, expect.objectContaining({ method: 'PUT' }));
  expect(screen.queryByText('Price alerts will be deleted')).toBeNull();
});
