import { act } from '@testing-library/react-native';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { fetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageRewards } from '@/store/gameweeks/landingPageSelectors';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from '@/store/results/lineupsOperations';
import { selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { VexaloResultsLink } from './VexaloResultsLink';

const api = testApi();
const MARIE_SLUG = 'marie-orvelin';

test('shows the same rewards as the lineups page', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: MARIE_SLUG }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  renderScreen('Lineups', VexaloResultsLink, { store });
  const initialTexts = getTexts();
  api.advance(3 * ONE_HOUR_AS_MS);
  await act(async () => store.dispatch(getFootballLineupsResults()));
  const ethRewards = selectFootballLineupsResults(store.getState(), MARIE_SLUG)?.eth_rewards;
  expect(initialTexts).not.toContain(String(ethRewards));
  expect(getTexts()).toContain(String(ethRewards));

  // On a refresh, the landing page arrives before the lineups. The tile keeps showing the lineups' rewards, as the
  // lineups page does.
  api.advance(3 * ONE_HOUR_AS_MS);
  jest.setSystemTime(TEST_NOW + 6 * ONE_MINUTE_AS_MS);
  await act(async () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK })));
  expect(selectLandingPageRewards(store.getState())?.gamingYield?.eth).not.toBe(ethRewards);
  expect(getTexts()).toContain(String(ethRewards));

  // Once the lineups are outdated, the tile shows the landing page's rewards, because new lineups may still be loading
  // or have failed to load.
  api.advance(2 * ONE_DAY_AS_MS);
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  await act(async () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK })));
  expect(getTexts()).toContain(String(selectLandingPageRewards(store.getState())?.gamingYield?.eth));
  expect(getTexts()).not.toContain(String(ethRewards));
});
