import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { UserWatchlists } from './UserWatchlists';

const api = testApi();
const countCommunityRequests = () => api.requests('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT').length;
const selectTab = (tab: string) => fireEvent.press(screen.getByRole('radio', { name: tab }));
const getSearchBar = () => screen.getByRole('searchbox');
const renderWatchlists = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  renderScreen('ScoutPlayers', () => <UserWatchlists />, { store });
};

test('fetches the community watchlists when they are first shown, and then only when a search is submitted', async () => {
  renderWatchlists();
  await screen.findByText('Midweek rotation');
  selectTab('Community');
  expect(screen.queryByText('There is no watchlist here')).toBeNull();
  await screen.findAllByText(/^Created by/);
  selectTab('My lists');
  selectTab('Community');
  fireEvent.changeText(getSearchBar(), 'everyone worth');
  expect(countCommunityRequests()).toBe(1);
  fireEvent(getSearchBar(), 'submitEditing');
  await screen.findByText(/^Everyone worth/);
  expect(countCommunityRequests()).toBe(2);
  // The search result is the user's own watchlist, which they can't follow.
  expect(screen.getByRole('switch')).toBeDisabled();
});

test('searches the community watchlists and hides the keyboard when the search icon is tapped', async () => {
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss');
  renderWatchlists();
  selectTab('Community');
  await screen.findAllByText(/^Created by/);
  fireEvent(getSearchBar(), 'focus');
  fireEvent.changeText(getSearchBar(), 'everyone worth');
  dismissKeyboard.mockClear();
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(dismissKeyboard).toHaveBeenCalled();
  await screen.findByText(/^Everyone worth/);
});

test('labels a tile and its buttons for screen readers', async () => {
  renderWatchlists();
  await screen.findByRole('link', { name: /^Midweek rotation, Private, Football, 7 players, Marie Orvelin, Updated / });
  screen.getByRole('switch', { name: 'Pinned, Midweek rotation' });
  expect(screen.getByRole('button', { name: 'More options, Midweek rotation' })).toBeEnabled();
});

test('distinguishes between a failed request and no search results, and searches each tab separately', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
  renderWatchlists();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Midweek rotation');
  fireEvent.changeText(getSearchBar(), 'nothing of the kind');
  await screen.findByText(/^No watchlists/);
  await act(async () => selectTab('Followed'));
  await waitFor(() => expect(screen.queryByText(/^No watchlists/)).toBeNull());
});

test('keeps the community watchlists after a failed request only if the search text is unchanged', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  renderWatchlists();
  selectTab('Community');
  await screen.findAllByText(/^Created by/);
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '500');
  fireEvent.changeText(getSearchBar(), 'everyone worth');
  fireEvent(getSearchBar(), 'submitEditing');
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText(/^Everyone worth/);
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '500');
  fireEvent(getSearchBar(), 'submitEditing');
  expect(screen.queryByText(/^Everyone worth/)).toBeNull();
  expect(await screen.findByText(/^Everyone worth/)).toBeVisible();
  expect(countCommunityRequests()).toBe(4);
});
