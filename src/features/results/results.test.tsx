import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import type { FootballLineupsResponse } from '@/records/results';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import {
  selectGameweekCenterSelectedGameWeek,
  selectLineupToShare,
  selectLineupToShareFromDetailedModal,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { setGameweekCenterSport, toggleRankingSummaryOpened } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { hydrateCache } from '@/store/hydrateCache';
import { selectFootballLineupsSortOrder } from '@/store/results/lineupsSelectors';
import { getBasketballLineupsResults, getFootballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { LineupsSortOrder } from './LineupsSortOrder';
import { FootballSummaryTile } from './list/FootballSummaryTile';
import { useOwnLineupsListProps } from './list/useOwnLineupsListProps';
import { RewardOverviewBottomSheet } from './RewardOverviewBottomSheet';
import { ShareLineupMenuModal } from './ShareLineupMenuModal';

const meta = { arg: undefined, requestId: '' };
const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const params = { lineupId: 'l1', managerSlug: 'marie' };

test('shows the reward levels of a football lineup and the gap to promotion', () => {
  const store = createStore();
  const createRewardLevel = (rank: number, gap: number, eth = 0) => ({ gap, reward: { rank }, eth });
  const lineups = {
    lineups: [{ lineup: { LineupId: 'l1', Score: '48.75' }, competition: { DivisionId: 'd', DivisionNumber: '3' } }],
    rewards_overview: {
      l1: [
        createRewardLevel(1, -12.5, 0.05),
        createRewardLevel(4, -3.2),
        createRewardLevel(10, 4.1),
        createRewardLevel(30, 10),
      ],
    },
    divisions_change_map: { d: { last_rank_promoted: 20, last_rank_promoted_score: 50.1 } },
  };
  store.dispatch(selectedGameweekChanged(gameweek));
  store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
  // A football lineup can be open while the gameweek center shows another sport.
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  const texts = getTexts().join(' | ');
  expect(texts).toContain(
    '0.05 | -12.50 | 4th | No reward | -3.20 | 10th | No reward | Current | 30th | No reward | +10.00',
  );
  expect(texts).toContain('Promotion to division 2 | -1.35 points');
  expect(texts).not.toContain('Relegation');
});

test('shows the reward levels of a basketball lineup', () => {
  const store = createStore();
  const level = { eth: 0, tier: 1, scarcity: 'LIMITED' };
  const rewardOverview = [
    { ...level, toScore: 300, to: 5 },
    { ...level, toScore: 250, to: 50, scarcity: null },
  ];
  const lineups = [{ lineup: { lineupId: 'l1', score: 200 }, rewardOverview }];
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  store.dispatch(getBasketballLineupsResults.fulfilled({ lineups: { lineups }, gameweek, managerSlug: 'marie' }, meta));
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  expect(getTexts().slice(-6)).toEqual(['5th', 'Tier 1', '-100.00', '50th', 'No reward', 'Current']);
});

test('keeps the selected sort order of lineups after a restart', async () => {
  renderScreen('LineupsSortOrder', LineupsSortOrder);
  fireEvent.press(screen.getByText('Highest live power'));
  const restartedStore = createStore();
  await restartedStore.dispatch(hydrateCache());
  expect(selectFootballLineupsSortOrder(restartedStore.getState())).toBe('live');
});

test.each([
  ['the list', false, ['l1', null]],
  ['the detailed modal', true, [null, 'l1']],
])('shares only the copy of the lineup in %s', (_, fromDetailedModal, expected) => {
  const store = createStore();
  const params = { fromDetailedModal, lineupId: 'l1' };
  renderScreen('ShareLineupMenuModal', ShareLineupMenuModal, { params, store });
  fireEvent.press(screen.getByText('Share'));
  const state = store.getState();
  expect([selectLineupToShare(state), selectLineupToShareFromDetailedModal(state)]).toEqual(expected);
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});

test('opens the leaderboard of the gameweek that the lineup belongs to', async () => {
  const store = createStore();
  const lineups = { lineups: [{ lineup: { LineupId: 'l1', Rank: 1 }, players: {} }] };
  store.dispatch(fullGameweeksReceived([gameweek, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
  renderScreen('ShareLineupMenuModal', ShareLineupMenuModal, { params: { lineupId: 'l1', tournamentId: 't' }, store });
  await act(async () => fireEvent.press(screen.getByText('Leaderboards')));
  expect(selectGameweekCenterSelectedGameWeek(store.getState())?.id).toBe(gameweek.id);
});

// Start of the gameweek and time of the response, in minutes from now.
test.each([
  ['outdated if it arrived before the live gameweek started', -30, -60, true],
  ['up to date if it arrived after the live gameweek started', -60, -30, false],
  ['outdated after an hour if the gameweek has not started', 30, -60, true],
  ['up to date after a minute if the gameweek has not started', 30, -1, false],
])('a response without lineups is %s', (_, startMinutes, responseMinutes, isOutdated) => {
  const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * ONE_MINUTE_AS_MS).toISOString();
  const selectedGameweek = buildGameweek(560, minutesFromNow(startMinutes), minutesFromNow(5000));
  const store = createStore();
  store.dispatch(selectedGameweekChanged(selectedGameweek));
  const response = {
    lineups: {},
    gameweek: selectedGameweek,
    managerSlug: 'marie',
    lastFetchTime: minutesFromNow(responseMinutes),
  };
  store.dispatch(getFootballLineupsResults.fulfilled(response, meta));
  const LineupsStatus = () => {
    const { loading, failed } = useOwnLineupsListProps(Sports.VexaloFootball);
    return <Text>{loading ? 'loading' : failed ? 'error' : 'no lineups'}</Text>;
  };
  renderScreen('Lineups', LineupsStatus, { store });
  act(() => void store.dispatch(getFootballLineupsResults.pending(undefined, meta)));
  expect(getTexts()).toContain(isOutdated ? 'loading' : 'no lineups');
  act(() => void store.dispatch(getFootballLineupsResults.rejected(undefined, meta)));
  expect(getTexts()).toContain(isOutdated ? 'error' : 'no lineups');
});

test.each(['summaryItem', 'longTermLeague'] as const)(
  'closes a swiped row when it is reused for another %s',
  async (type) => {
    const store = createStore();
    const ids = ['a', 'b'];
    const lineups = {
      lineups: ids.map((LineupId) => ({ lineup: { LineupId, Rank: 8 } })),
      long_term_leagues: ids.map((id) => ({ id, league: { id }, currentRanking: { leaderboard: { rank: 8 } } })),
    } as FootballLineupsResponse;
    store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
    store.dispatch(toggleRankingSummaryOpened());
    const Tile = ({ route: { params } }: ScreenProps<'RewardOverview'>) => (
      <FootballSummaryTile isUserLineups managerSlug="marie" managerNickname="" item={{ type, ...params }} />
    );
    renderScreen('RewardOverview', Tile, { params: { lineupId: 'a', managerSlug: 'marie' }, store });
    const isSwipedOpen = () => JSON.stringify(screen.toJSON()).includes('"borderTopRightRadius":0');
    act(() => void screen.UNSAFE_getByType(ReanimatedSwipeable).props.onSwipeableWillOpen?.());
    expect(isSwipedOpen()).toBe(true);
    await act(async () => navigationRef.dispatch(CommonActions.setParams({ lineupId: 'b' })));
    await waitFor(() => expect(isSwipedOpen()).toBe(false));
  },
);
