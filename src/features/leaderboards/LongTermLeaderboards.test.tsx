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

test('starts at the top when the page is remounted after more rows were loaded', async () => {
  const store = createStore();
  store.dispatch(setLongTermLeaderboardsManagerSlug('marie-orvelin'));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId('month-2026-12-limited'));
  const getLeaderboardState = () => store.getState().longTermLeaderboards;
  await store.dispatch(fetchLongTermLeaderboard({}));
  const [firstEntryId] = getLeaderboardState().leagueLeaderboardsIds;
  await store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  renderScreen('LongTermLeaderboards', LongTermLeaderboards, { store });
  await waitFor(() => expect(getLeaderboardState().loading).toBe(false));
  expect(getLeaderboardState().leagueLeaderboardsIds[0]).toBe(firstEntryId);
});
