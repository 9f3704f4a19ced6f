import { screen } from '@testing-library/react-native';
import { LocalThemes } from '@/constants/filters';
import { longTermLeaderboardsApi } from '@/store/results/longTermLeaderboardsApi';
import { fetchLongTermLeaderboard } from '@/store/results/longTermLeaderboardsOperations';
import { setLongTermLeaderboardsSelectedLeagueId } from '@/store/results/longTermLeaderboardsSlice';
import { createStore } from '@/store/store';
import { setTheme } from '@/store/utils/utilsSlice';
import { render } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { LeagueLeaderboard } from './LeagueLeaderboard';

testApi();

test('shows the number of remaining cards in dark text in the dark theme, because the icon behind it is light', async () => {
  const leagueId = 'month-2026-12-limited';
  const vexaloSlug = 'marie-orvelin';
  const store = createStore();
  store.dispatch(setTheme(LocalThemes.Dark));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId(leagueId));
  await store.dispatch(fetchLongTermLeaderboard({}));
  const { initiate } = longTermLeaderboardsApi.endpoints.getAllLongTermLeagues;
  await store.dispatch(initiate({ vexaloSlug }, { subscribe: false })); // a subscription would outlive the test
  render(<LeagueLeaderboard id={leagueId + vexaloSlug} />, store);
  expect(screen.getByText('4')).toHaveStyle({ color: '#1F1F1F' });
});
