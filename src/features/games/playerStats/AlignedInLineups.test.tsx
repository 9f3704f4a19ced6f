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
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { AlignedInLineups } from './AlignedInLineups';
import { FootballPlayerStatsModal } from './FootballPlayerStatsModal';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const api = testApi();
const start = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK]));
  return store;
};
type Store = ReturnType<typeof start>;

/** One of Marie's players in a game, after she has seen her results. */
const seeResults = async (status: GameStatus) => {
  const store = start();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const { records } = store.getState().footballPlayersStatsByGame;
  const linedUp = Object.values(records).flatMap((group) => Object.values(group));
  const isIn = (gameId: string) => selectFootballGameById(store.getState(), gameId)?.game.Status === status;
  const playerStats = linedUp.find((one) => isIn(one.gameId) && one.lineups.length)!;
  return { store, playerStats };
};
const show = (store: Store, playerStats: FootballPlayerStatsByGameRecord) =>
  renderScreen(
    'FootballPlayersStats',
    () => <AlignedInLineups lineups={playerStats.lineups} playerStats={playerStats} onPress={() => {}} />,
    { store },
  );
const asked = () => api.requests('GET_VX5_RESULTS_ENDPOINT').map(({ path }) => path.split('/')[4]);

test('whoever comes by a link reads in which of his lineups a player stands, once his results are there', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { id, gameId } = (await seeResults(GameStatus.played)).playerStats;
  const store = start();
  await store.dispatch(getFootballGame(gameId));
  const playerStats = selectFootballPlayersStatsByGameById(store.getState(), id)!;
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  show(store, playerStats);
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText(playerStats.lineups[0]!.competition.DisplayName)).toBeTruthy();
});

test.each([GameStatus.playing, GameStatus.played])('the totals go on for a player whose game is %s', async (status) => {
  const { store, playerStats } = await seeResults(status);
  api.advance(10 * ONE_MINUTE_AS_MS);
  jest.setSystemTime(Date.now() + 10 * ONE_MINUTE_AS_MS);
  show(store, playerStats);
  const totals = () => shownTexts().filter((text) => text.endsWith(' pts'));
  const before = totals();
  await waitFor(() => expect(totals()).not.toEqual(before));
  expect(before).not.toEqual([]);
});

test('for a rival’s player the rival’s lineups are asked for, and for one’s own nothing that has just come', async () => {
  const { store, playerStats } = await seeResults(GameStatus.playing);
  show(store, playerStats);
  const rival = 'lucas-quincissac-167';
  show(store, { ...playerStats, id: playerStats.id + rival });
  await waitFor(() => expect(asked()).toEqual(['marie-orvelin', rival]));
});

test('a lineup that is opened while the last one still slides away stays', async () => {
  const { store, playerStats } = await seeResults(GameStatus.playing);
  const { id, gameId, playerId, lineups } = playerStats;
  const params = { gameId, playerId, playerStatsByGameId: id };
  renderScreen('FootballPlayersStats', FootballPlayerStatsModal, { store, params });
  const open = async () => fireEvent.press((await screen.findAllByText(lineups[0]!.competition.DisplayName))[0]!);
  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await open();
  await act(() => new Promise((end) => setTimeout(end, 2 * MODAL_PUSH_TRANSITION_DELAY)));
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
});
