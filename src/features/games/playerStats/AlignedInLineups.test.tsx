import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballGame } from '@/store/liveGames/operations';
import { updateLineupsResults } from '@/store/results/lineupsOperations';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { AlignedInLineups } from './AlignedInLineups';

const api = testApi();
const start = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK]));
  return store;
};

test('whoever comes by a link reads in which of his lineups a player stands, once his results are there', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const earlier = start();
  earlier.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await earlier.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const { records } = earlier.getState().footballPlayersStatsByGame;
  const linedUp = Object.values(records).flatMap((group) => Object.values(group));
  const { id, gameId } = linedUp.find((one) => one.gameId && one.lineups.length)!;

  const store = start();
  await store.dispatch(getFootballGame(gameId));
  const playerStats = selectFootballPlayersStatsByGameById(store.getState(), id)!;
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  const Block = () => <AlignedInLineups lineups={playerStats.lineups} playerStats={playerStats} onPress={() => {}} />;
  renderScreen('FootballPlayersStats', Block, { store });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText(playerStats.lineups[0]!.competition.DisplayName)).toBeTruthy();
});
