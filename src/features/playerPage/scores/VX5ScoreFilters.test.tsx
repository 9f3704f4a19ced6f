import { fireEvent, screen } from '@testing-library/react-native';
import { initializePlayerStatsScores } from '@/store/playerPage/scores';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { VX5ScoreFilters } from './VX5ScoreFilters';

const api = testApi();

test('lets the user reload the filter options after the scores failed to load', async () => {
  const store = createStore();
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: 'p00005', routeId: 'page' }));
  api.fault('GET_PLAYER_DETAILED_STATS_ENDPOINT', '500');
  await store.dispatch(initializePlayerStatsScores('page', 'p00005'));
  renderScreen('VX5ScoreFilters', VX5ScoreFilters, { params: { id: 'page' }, store });
  fireEvent.press(await screen.findByText('Field positions'));
  fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Left Defender')).toBeTruthy();
});
