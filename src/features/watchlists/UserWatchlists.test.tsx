import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { UserWatchlists } from './UserWatchlists';

const api = testApi();
const asked = () => api.requests('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT').length;
const choose = (view: string) => fireEvent.press(screen.getByRole('radio', { name: view }));
const search = () => screen.getByRole('searchbox');
const open = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  renderScreen('ScoutPlayers', () => <UserWatchlists />, { store });
};

test('the community is asked for when it is first shown, then on the search key alone', async () => {
  open();
  await screen.findByText('Midweek rotation');
  choose('Community');
  expect(screen.queryByText('There is no watchlist here')).toBeNull();
  await screen.findAllByText(/^Created by/);
  choose('My lists');
  choose('Community');
  fireEvent.changeText(search(), 'everyone worth');
  expect(asked()).toBe(1);
  fireEvent(search(), 'submitEditing');
  await screen.findByText(/^Everyone worth/);
  expect(asked()).toBe(2);
  // Her own
  expect(screen.getByRole('switch')).toBeDisabled();
});

test('the magnifier searches the community as well, and puts the keyboard away that would cover the lists', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  open();
  choose('Community');
  await screen.findAllByText(/^Created by/);
  fireEvent(search(), 'focus');
  fireEvent.changeText(search(), 'everyone worth');
  dismiss.mockClear();
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(dismiss).toHaveBeenCalled();
  await screen.findByText(/^Everyone worth/);
});

test('a tile tells what it shows, and its buttons whom they are about', async () => {
  open();
  await screen.findByRole('link', { name: /^Midweek rotation, Private, Football, 7 players, Marie Orvelin, Updated / });
  screen.getByRole('switch', { name: 'Pinned, Midweek rotation' });
  expect(screen.getByRole('button', { name: 'More options, Midweek rotation' })).toBeEnabled();
});

test('who has no lists, whose search finds none, and whose lists do not come are told different things', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Midweek rotation');
  fireEvent.changeText(search(), 'nothing of the kind');
  await screen.findByText(/^No watchlists/);
  await act(async () => choose('Followed'));
  await waitFor(() => expect(screen.queryByText(/^No watchlists/)).toBeNull());
});

test('what the community was found to have stays if the same search fails later, and answers no other one', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  open();
  choose('Community');
  await screen.findAllByText(/^Created by/);
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '500');
  fireEvent.changeText(search(), 'everyone worth');
  fireEvent(search(), 'submitEditing');
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText(/^Everyone worth/);
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '500');
  fireEvent(search(), 'submitEditing');
  expect(screen.queryByText(/^Everyone worth/)).toBeNull();
  expect(await screen.findByText(/^Everyone worth/)).toBeVisible();
  expect(asked()).toBe(4);
});
