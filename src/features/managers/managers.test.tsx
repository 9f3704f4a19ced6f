import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { navigationRef } from '@/platform/navigation';
import { hostSnackbar } from '@/platform/snackbar';
import type { FootballLineup, ManagerInTournamentRecord } from '@/records/results';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { startManagersWatchlist } from '@/store/results/managersWatchlistEditorSlice';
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

jest.mock('@/hooks/useNavigationPush');
const push = jest.fn();
jest.mocked(useNavigationPush).mockReturnValue(push);

const api = testApi();

test('managers are searched once the typing pauses; a press picks one and empties the field, not the list', async () => {
  const store = createStore();
  store.dispatch(startManagersWatchlist({}));
  renderScreen('NewWatchListModal', NewManagersWatchlist, { params: { isCreation: true }, store });
  const field = await screen.findByRole('searchbox');
  for (const text of ['a', 'an', 'ane ']) fireEvent.changeText(field, text); // keyboards add a blank
  const found = await screen.findAllByRole('checkbox');
  const asked = api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').map(({ path }) => path);
  expect(asked).toEqual([expect.stringContaining('query=ane&')]);

  fireEvent.press(found[0]!);
  expect(field).toHaveProp('value', '');
  const chip = screen.getAllByRole('checkbox')[0]!;
  expect(screen.getAllByRole('checkbox')).toHaveLength(found.length + 1);
  screen.getByText('1 manager');

  fireEvent.press(chip);
  expect(screen.getAllByRole('checkbox')).toHaveLength(found.length);
  screen.getByText('0 managers');
});

test.each<[string, Partial<ManagerInTournamentRecord>, string[]]>([
  [
    'cards won beside the place',
    {
      rewards: {
        [TradableUppercaseScarcities.Rare]: { total: 2, tiers: [0, 2] },
        [TradableUppercaseScarcities.Limited]: { total: 1, tiers: [1] },
      },
      lineup: { lineup: { LineupId: 'l', Rank: 112, Score: '73.456', PowerLeft: '1.2' } },
    },
    ['Tier 1', 'Tier 1', 'Star', ' - 112th', '73.46 pts', '1.20x left'],
  ],
  ['no card won', { lineup: { lineup: { lineupId: 'l', rank: 21, score: 240 } } }, ['21st', '240 pts']],
  ['no lineup', { lineup: { lineup: { LineupId: '' } } }, ['No lineup\nfor this tournament']],
])('a manager in a tournament: %s', (_, entry, texts) => {
  const manager = { Slug: 'ann', Nickname: 'Ann' };
  renderScreen('ManagersWatchlists', () => (
    <ManagerTournamentPerformanceCard manager={{ manager, rank: 4, ...entry }} sport={Sports.VexaloFootball} />
  ));
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat(9).filter(Boolean).join(''))).toEqual([
    '#4',
    'Ann',
    ...texts,
  ]);
});

test('a manager is found by his exact name; without one, and when it cannot be known, the name stays', async () => {
  const told: (string | undefined)[] = [];
  const end = hostSnackbar((request) => told.push(request?.text));
  renderScreen('ManagersWatchlists', FindManager);
  const field = screen.getByRole('searchbox');
  const search = async (name: string) => {
    fireEvent.changeText(field, name);
    fireEvent(field, 'submitEditing');
    const before = told.length;
    await waitFor(() => expect(told.length > before || field.props.value === '').toBe(true));
  };
  await search('a/b c');
  expect(api.requests('SEARCH_MANAGER_ENDPOINT')[0]!.path).toContain('a%2Fb%20c');
  api.fault('SEARCH_MANAGER_ENDPOINT', 'errorBody');
  await search('Noah');
  api.fault('SEARCH_MANAGER_ENDPOINT', '403');
  await search('Noah Tressigny');
  const nobody = "We couldn't find a manager with this username.";
  expect(told).toEqual([nobody, nobody, 'There was an error, please try again']);
  expect(field).toHaveProp('value', 'Noah Tressigny');

  await search('Noah Tressigny');
  expect(push.mock.calls).toEqual([
    ['ManagerLineupsResults', expect.objectContaining({ managerSlug: 'noah-tressigny' })],
  ]);
  act(end);
});

test('a watchlist is deleted before its sheet goes; a refusal leaves the sheet open', async () => {
  renderScreen('DeleteManagerWatchListModal', DeleteManagersWatchlist, { params: { id: 'w0007' } });
  const remove = () => screen.getByRole('button', { name: 'Delete' });
  const route = () => navigationRef.getCurrentRoute()?.name;
  api.fault('DELETE_WATCHLIST_ENDPOINT', '500');
  fireEvent.press(remove());
  expect(remove()).toBeDisabled();
  await waitFor(() => expect(remove()).toBeEnabled());
  expect(route()).toBe('DeleteManagerWatchListModal');

  fireEvent.press(remove());
  await waitFor(() => expect(route()).toBe('BottomTabNavigator'));
});

test('watchlists that could not be had are asked for again when the list of managers is pulled down', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  renderScreen('ManagersWatchlists', () => <ManagersPerformanceList header={<></>} />, { store });
  await screen.findByRole('button', { name: 'Retry' });
  act(() => void screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());
  await waitFor(() => expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]));
});

test('a card in a tournament opens with the name of the manager who has entered it', () => {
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
  const answer = { sport: Sports.VexaloFootball, tournamentResults } as never;
  store.dispatch(getManagersTournamentPerformance.fulfilled(answer, { arg: undefined, requestId: '' } as never));
  renderScreen(
    'ManagersWatchlists',
    () => <ManagerTournamentPerformanceCard manager={{ manager, rank: 4, lineup }} sport={Sports.VexaloFootball} />,
    { store },
  );
  fireEvent.press(screen.getAllByRole('button')[0]!);
  expect(push).toHaveBeenLastCalledWith('FootballPlayersStats', expect.objectContaining({ managerNickname: 'Ann' }));
});
