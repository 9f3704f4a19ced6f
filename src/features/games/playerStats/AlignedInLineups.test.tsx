import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballGame } from '@/store/liveGames/operations';
import { updateLineupsResults } from '@/store/results/lineupsOperations';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { AlignedInLineups } from './AlignedInLineups';
import { FootballPlayerStatsModal } from './FootballPlayerStatsModal';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const api = testApi();
const createSignedInStore = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK]));
  return store;
};
type Store = ReturnType<typeof createSignedInStore>;

/**
 * Loads Marie's lineup results. Returns the store and the stats of one of her players whose game has the given status.
 */
const loadLineupResults = async (status: GameStatus) => {
  const store = createSignedInStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const { records } = store.getState().footballPlayersStatsByGame;
  const allPlayerStats = Object.values(records).flatMap((statsById) => Object.values(statsById));
  const isIn = (gameId: string) => selectFootballGameById(store.getState(), gameId)?.game.Status === status;
  const playerStats = allPlayerStats.find((stats) => isIn(stats.gameId) && stats.lineups.length)!;
  return { store, playerStats };
};
const renderLineups = (store: Store, playerStats: FootballPlayerStatsByGameRecord) =>
  renderScreen(
    'FootballPlayersStats',
    () => <AlignedInLineups lineups={playerStats.lineups} playerStats={playerStats} onPress={() => {}} />,
    { store },
  );
const getRequestedSlugs = () => api.requests('GET_VX5_RESULTS_ENDPOINT').map(({ path }) => path.split('/')[4]);

test("loads the player's lineups on retry when the modal was opened from a link", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { id, gameId } = (await loadLineupResults(GameStatus.played)).playerStats;
  const store = createSignedInStore();
  await store.dispatch(getFootballGame(gameId));
  const playerStats = selectFootballPlayersStatsByGameById(store.getState(), id)!;
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  renderLineups(store, playerStats);
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText(playerStats.lineups[0]!.competition.DisplayName)).toBeTruthy();
});

test.each([GameStatus.playing, GameStatus.played])(
  'keeps updating the lineup totals of a player whose game is %s',
  async (status) => {
    const { store, playerStats } = await loadLineupResults(status);
    api.advance(10 * ONE_MINUTE_AS_MS);
    jest.setSystemTime(Date.now() + 10 * ONE_MINUTE_AS_MS);
    renderLineups(store, playerStats);
    const getShownTotals = () => getTexts().filter((text) => text.endsWith(' pts'));
    const initialTotals = getShownTotals();
    await waitFor(() => expect(getShownTotals()).not.toEqual(initialTotals));
    expect(initialTotals).not.toEqual([]);
  },
);

test("fetches a rival's lineups, but not the user's own lineups that were just loaded", async () => {
  const { store, playerStats } = await loadLineupResults(GameStatus.playing);
  renderLineups(store, playerStats);
  const rivalSlug = 'lucas-quincissac-167';
  renderLineups(store, { ...playerStats, id: playerStats.id + rivalSlug });
  await waitFor(() => expect(getRequestedSlugs()).toEqual(['marie-orvelin', rivalSlug]));
});

test("fetches the user's own lineups only once if the player was opened from a tournament of a watchlist", async () => {
  const { playerStats } = await loadLineupResults(GameStatus.playing);
  const requestCount = getRequestedSlugs().length;
  const store = createSignedInStore();
  await store.dispatch(getFootballGame(playerStats.gameId));
  renderLineups(store, { ...playerStats, id: `${playerStats.id}marie-orvelin` });
  expect(await screen.findByText(playerStats.lineups[0]!.competition.DisplayName)).toBeTruthy();
  expect(getRequestedSlugs().slice(requestCount)).toEqual(['marie-orvelin']);
});

test('keeps a lineup open if it was opened while the previous lineup was still closing', async () => {
  const { store, playerStats } = await loadLineupResults(GameStatus.playing);
  const { id, gameId, playerId, lineups } = playerStats;
  const params = { gameId, playerId, playerStatsByGameId: id };
  renderScreen('FootballPlayersStats', FootballPlayerStatsModal, { store, params });
  const openLineup = async () => fireEvent.press((await screen.findAllByText(lineups[0]!.competition.DisplayName))[0]!);
  await openLineup();
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await openLineup();
  await act(() => new Promise((resolve) => setTimeout(resolve, 2 * MODAL_PUSH_TRANSITION_DELAY)));
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
});
