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
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { VexaloResultsLink } from './VexaloResultsLink';

const api = testApi();
const MARIE = 'marie-orvelin';

test('what was won is the same here and above the lineups', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: MARIE }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  renderScreen('Lineups', VexaloResultsLink, { store });
  const before = shownTexts();
  api.advance(3 * ONE_HOUR_AS_MS);
  await act(async () => store.dispatch(getFootballLineupsResults()));
  const won = selectFootballLineupsResults(store.getState(), MARIE)?.eth_rewards;
  expect(before).not.toContain(String(won));
  expect(shownTexts()).toContain(String(won));

  // At a refresh the page comes first.
  api.advance(3 * ONE_HOUR_AS_MS);
  jest.setSystemTime(TEST_NOW + 6 * ONE_MINUTE_AS_MS);
  await act(async () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK })));
  expect(selectLandingPageRewards(store.getState())?.gamingYield?.eth).not.toBe(won);
  expect(shownTexts()).toContain(String(won));

  // Of an ended gameweek, the lineups may be on their way, or fail to come.
  api.advance(2 * ONE_DAY_AS_MS);
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  await act(async () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK })));
  expect(shownTexts()).toContain(String(selectLandingPageRewards(store.getState())?.gamingYield?.eth));
  expect(shownTexts()).not.toContain(String(won));
});
