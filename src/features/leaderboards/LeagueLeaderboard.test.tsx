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

test('on the light icon of the dark theme, the number of cards left is dark', async () => {
  const league = 'month-2026-12-limited';
  const vexaloSlug = 'marie-orvelin';
  const store = createStore();
  store.dispatch(setTheme(LocalThemes.Dark));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId(league));
  await store.dispatch(fetchLongTermLeaderboard({}));
  const { initiate } = longTermLeaderboardsApi.endpoints.getAllLongTermLeagues;
  await store.dispatch(initiate({ vexaloSlug }, { subscribe: false })); // a subscription would outlive the test
  render(<LeagueLeaderboard id={league + vexaloSlug} />, store);
  expect(screen.getByText('4')).toHaveStyle({ color: '#1F1F1F' });
});
