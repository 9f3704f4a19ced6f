import { waitFor } from '@testing-library/react-native';
import { fetchLongTermLeaderboard } from '@/store/results/longTermLeaderboardsOperations';
import {
  setLongTermLeaderboardsManagerSlug,
  setLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LongTermLeaderboards } from './LongTermLeaderboards';

testApi();

test('a ranking that begins anew in another time zone begins with its best line, however far one had scrolled', async () => {
  const store = createStore();
  store.dispatch(setLongTermLeaderboardsManagerSlug('marie-orvelin'));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId('month-2026-12-limited'));
  const ranking = () => store.getState().longTermLeaderboards;
  await store.dispatch(fetchLongTermLeaderboard({}));
  const [best] = ranking().leagueLeaderboardsIds;
  await store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  renderScreen('LongTermLeaderboards', LongTermLeaderboards, { store });
  await waitFor(() => expect(ranking().loading).toBe(false));
  expect(ranking().leagueLeaderboardsIds[0]).toBe(best);
});
