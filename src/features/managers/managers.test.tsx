import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { navigationRef } from '@/platform/navigation';
import { setSnackbarRenderer } from '@/platform/snackbar';
import type { FootballLineup, ManagerInTournamentRecord } from '@/records/results';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateManagersSelectedWatchlistId } from '@/store/results/managersChoices';
import { getManagersWatchlists } from '@/store/results/managersOperations';
import { resetManagersWatchlistEditor } from '@/store/results/managersWatchlistEditorSlice';
import { getManagersTournamentPerformance } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { DeleteManagersWatchlist } from './DeleteManagersWatchlist';
import { FindManager } from './FindManager';
import { ManagersPerformanceList } from './ManagersPerformanceList';
import { ManagerTournamentPerformanceCard } from './ManagerTournamentPerformanceCard';
import { NewManagersWatchlist } from './NewManagersWatchlist';
import { WatchlistMenu } from './WatchlistMenu';

jest.mock('@/hooks/useNavigationPush');
const push = jest.fn();
jest.mocked(useNavigationPush).mockReturnValue(push);

const api = testApi();

test('searches for managers when typing pauses, and picking one clears the text but keeps the results', async () => {
  const store = createStore();
  store.dispatch(resetManagersWatchlistEditor({}));
  renderScreen('NewWatchListModal', NewManagersWatchlist, { params: { isCreation: true }, store });
  const searchBox = await screen.findByRole('searchbox');
  for (const text of ['a', 'an', 'ane ']) fireEvent.changeText(searchBox, text); // keyboards add a trailing space
  const results = await screen.findAllByRole('checkbox');
  const requestedPaths = api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').map(({ path }) => path);
  expect(requestedPaths).toEqual([expect.stringContaining('query=ane&')]);

  fireEvent.press(results[0]!);
  expect(searchBox).toHaveProp('value', '');
  const chip = screen.getAllByRole('checkbox')[0]!;
  expect(screen.getAllByRole('checkbox')).toHaveLength(results.length + 1);
  screen.getByText('1 manager');

  fireEvent.press(chip);
  expect(screen.getAllByRole('checkbox')).toHaveLength(results.length);
  screen.getByText('0 managers');
});

test.each<[string, Partial<ManagerInTournamentRecord>, string[]]>([
  [
    'reward cards and a rank',
    {
      rewards: {
        [TradableUppercaseScarcities.Rare]: { total: 2, tiers: [0, 2] },
        [TradableUppercaseScarcities.Limited]: { total: 1, tiers: [1] },
      },
      lineup: { lineup: { LineupId: 'l', Rank: 112, Score: '73.456', PowerLeft: '1.2' } },
    },
    ['Tier 1', 'Tier 1', 'Star', ' - 112th', '73.46 pts', '1.20x left'],
  ],
  ['a rank but no reward cards', { lineup: { lineup: { lineupId: 'l', rank: 21, score: 240 } } }, ['21st', '240 pts']],
  ['no lineup', { lineup: { lineup: { LineupId: '' } } }, ['No lineup\nfor this tournament']],
])("shows a manager's tournament result with %s", (_, managerResult, expectedTexts) => {
  const manager = { Slug: 'ann', Nickname: 'Ann' };
  renderScreen('ManagersWatchlists', () => (
    <ManagerTournamentPerformanceCard manager={{ manager, rank: 4, ...managerResult }} sport={Sports.VexaloFootball} />
  ));
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat(9).filter(Boolean).join(''))).toEqual([
    '#4',
    'Ann',
    ...expectedTexts,
  ]);
});

test('finds a manager by name, and shows a message if nobody is found or the request fails', async () => {
  const messages: (string | undefined)[] = [];
  const removeRenderer = setSnackbarRenderer((request) => messages.push(request?.text));
  renderScreen('ManagersWatchlists', FindManager);
  const searchBox = screen.getByRole('searchbox');
  const search = async (name: string) => {
    fireEvent.changeText(searchBox, name);
    fireEvent(searchBox, 'submitEditing');
    const previousCount = messages.length;
    await waitFor(() => expect(messages.length > previousCount || searchBox.props.value === '').toBe(true));
  };
  await search('a/b c');
  expect(api.requests('SEARCH_MANAGER_ENDPOINT')[0]!.path).toContain('a%2Fb%20c');
  api.fault('SEARCH_MANAGER_ENDPOINT', 'errorBody');
  await search('Noah');
  api.fault('SEARCH_MANAGER_ENDPOINT', '403');
  await search('Noah Tressigny');
  const notFoundMessage = "We couldn't find a manager with this username.";
  expect(messages).toEqual([notFoundMessage, notFoundMessage, 'There was an error, please try again']);
  expect(searchBox).toHaveProp('value', 'Noah Tressigny');

  await search('Noah Tressigny');
  expect(push.mock.calls).toEqual([
    ['ManagerLineupsResults', expect.objectContaining({ managerSlug: 'noah-tressigny' })],
  ]);
  act(removeRenderer);
});

test('closes the sheet after deleting a watchlist, but not if the request fails', async () => {
  renderScreen('DeleteManagerWatchListModal', DeleteManagersWatchlist, { params: { id: 'w0007' } });
  const getDeleteButton = () => screen.getByRole('button', { name: 'Delete' });
  const getRouteName = () => navigationRef.getCurrentRoute()?.name;
  api.fault('DELETE_WATCHLIST_ENDPOINT', '500');
  fireEvent.press(getDeleteButton());
  expect(getDeleteButton()).toBeDisabled();
  await waitFor(() => expect(getDeleteButton()).toBeEnabled());
  expect(getRouteName()).toBe('DeleteManagerWatchListModal');

  fireEvent.press(getDeleteButton());
  await waitFor(() => expect(getRouteName()).toBe('BottomTabNavigator'));
});

test("a watchlist's menu doesn't use the managers of another one that has been selected since it opened", async () => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(getManagersWatchlists());
  await store.dispatch(updateManagersSelectedWatchlistId('w0007'));
  renderScreen('WatchListMenuModal', WatchlistMenu, { params: { id: 'w0007' }, store });
  const editButton = screen.getByRole('button', { name: 'Edit' });
  expect(editButton).toBeEnabled();
  await act(() => store.dispatch(updateManagersSelectedWatchlistId('w0008')));
  expect(editButton).toBeDisabled();
});

test('refetches the watchlists on pull-to-refresh if they failed to load', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  renderScreen('ManagersWatchlists', () => <ManagersPerformanceList header={<></>} />, { store });
  await screen.findByRole('button', { name: 'Retry' });
  act(() => void screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());
  await waitFor(() => expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]));
});

test("passes the manager's name when a card in a tournament lineup opens the player's stats", () => {
  const manager = { Slug: 'ann', Nickname: 'Ann' };
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'Defender', TeamId: 't' };
  const cards = [{ player, card: { Position: 'Defender' }, lineup_player: { Power: '1' } }];
  const lineup = {
    lineup: { LineupId: 'l', VexaloUserSlug: 'ann' },
    players: { rare_players: cards },
  } as FootballLineup;
  const games = { t: { game: { GameId: 'g', Status: GameStatus.played } } };
  const tournamentResults = { games, managers: [{ manager, lineup }] };
  const store = createStore();
  const response = { sport: Sports.VexaloFootball, tournamentResults } as never;
  store.dispatch(getManagersTournamentPerformance.fulfilled(response, { arg: undefined, requestId: '' } as never));
  renderScreen(
    'ManagersWatchlists',
    () => <ManagerTournamentPerformanceCard manager={{ manager, rank: 4, lineup }} sport={Sports.VexaloFootball} />,
    { store },
  );
  fireEvent.press(screen.getAllByRole('button')[0]!);
  expect(push).toHaveBeenLastCalledWith('FootballPlayersStats', expect.objectContaining({ managerNickname: 'Ann' }));
});
