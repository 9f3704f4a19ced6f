import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import type { FootballLineupsAnswer } from '@/records/results';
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
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { LineupsSortOrder } from './LineupsSortOrder';
import { FootballLineupTile } from './list/FootballLineupTile';
import { useOwnLineups } from './list/useOwnLineups';
import { RewardOverviewBottomSheet } from './RewardOverviewBottomSheet';
import { ShareLineupMenuModal } from './ShareLineupMenuModal';

const meta = { arg: undefined, requestId: '' };
const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const params = { lineupId: 'l1', managerSlug: 'marie' };

test('the reward levels of a football lineup, and how far its division’s edges are', () => {
  const store = createStore();
  const level = (rank: number, gap: number, eth = 0) => ({ gap, reward: { rank }, eth });
  const lineups = {
    lineups: [{ lineup: { LineupId: 'l1', Score: '48.75' }, competition: { DivisionId: 'd', DivisionNumber: '3' } }],
    rewards_overview: { l1: [level(1, -12.5, 0.05), level(4, -3.2), level(10, 4.1), level(30, 10)] },
    divisions_change_map: { d: { last_rank_promoted: 20, last_rank_promoted_score: 50.1 } },
  };
  store.dispatch(selectedGameweekChanged(gameweek));
  store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
  // A football game can be open while the gameweek center shows another sport.
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  const texts = shownTexts().join(' | ');
  expect(texts).toContain(
    '0.05 | -12.50 | 4th | No reward | -3.20 | 10th | No reward | Current | 30th | No reward | +10.00',
  );
  expect(texts).toContain('Promotion to division 2 | -1.35 points');
  expect(texts).not.toContain('Relegation');
});

test('those of a basketball lineup', () => {
  const store = createStore();
  const step = { eth: 0, tier: 1, scarcity: 'LIMITED' };
  const rewardOverview = [
    { ...step, toScore: 300, to: 5 },
    { ...step, toScore: 250, to: 50, scarcity: null },
  ];
  const lineups = [{ lineup: { lineupId: 'l1', score: 200 }, rewardOverview }];
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBasketball }));
  store.dispatch(getBasketballLineupsResults.fulfilled({ lineups: { lineups }, gameweek, managerSlug: 'marie' }, meta));
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  expect(shownTexts().slice(-6)).toEqual(['5th', 'Tier 1', '-100.00', '50th', 'No reward', 'Current']);
});

test('the chosen order of lineups survives a restart', async () => {
  renderScreen('LineupsSortOrder', LineupsSortOrder);
  fireEvent.press(screen.getByText('Highest live power'));
  const restarted = createStore();
  await restarted.dispatch(hydrateCache());
  expect(selectFootballLineupsSortOrder(restarted.getState())).toBe('live');
});

test.each([
  ['the list', false, ['l1', null]],
  ['a sheet of its own', true, [null, 'l1']],
])('the menu of a lineup in %s has that copy alone shared', (_, fromDetailedModal, expected) => {
  const store = createStore();
  const params = { fromDetailedModal, lineupId: 'l1' };
  renderScreen('ShareLineupMenuModal', ShareLineupMenuModal, { params, store });
  fireEvent.press(screen.getByText('Share'));
  const state = store.getState();
  expect([selectLineupToShare(state), selectLineupToShareFromDetailedModal(state)]).toEqual(expected);
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});

test('the menu of a lineup that an old game has shown leads to the ranking of its gameweek', async () => {
  const store = createStore();
  const lineups = { lineups: [{ lineup: { LineupId: 'l1', Rank: 1 }, players: {} }] };
  store.dispatch(fullGameweeksReceived([gameweek, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
  renderScreen('ShareLineupMenuModal', ShareLineupMenuModal, { params: { lineupId: 'l1', tournamentId: 't' }, store });
  await act(async () => fireEvent.press(screen.getByText('Leaderboards')));
  expect(selectGameweekCenterSelectedGameWeek(store.getState())?.id).toBe(gameweek.id);
});

// When it begins and when the answer came, in minutes from now.
test.each([
  ['before a gameweek that is on', -30, -60, true],
  ['since the gameweek began', -60, -30, false],
  ['an hour ago, for a coming gameweek', 30, -60, true],
  ['a minute ago, for a coming gameweek', 30, -1, false],
])('who had no lineups %s', (_, begins, came, mayHaveSome) => {
  const at = (minutes: number) => new Date(Date.now() + minutes * ONE_MINUTE_AS_MS).toISOString();
  const asked = buildGameweek(560, at(begins), at(5000));
  const store = createStore();
  store.dispatch(selectedGameweekChanged(asked));
  const answer = { lineups: {}, gameweek: asked, managerSlug: 'marie', lastFetchTime: at(came) };
  store.dispatch(getFootballLineupsResults.fulfilled(answer, meta));
  const State = () => {
    const { loading, failed } = useOwnLineups(Sports.VexaloFootball);
    return <Text>{loading ? 'waits' : failed ? 'reads of the failure' : 'has none'}</Text>;
  };
  renderScreen('Lineups', State, { store });
  act(() => void store.dispatch(getFootballLineupsResults.pending(undefined, meta)));
  expect(shownTexts()).toContain(mayHaveSome ? 'waits' : 'has none');
  act(() => void store.dispatch(getFootballLineupsResults.rejected(undefined, meta)));
  expect(shownTexts()).toContain(mayHaveSome ? 'reads of the failure' : 'has none');
});

test.each(['summaryItem', 'longTermLeague'] as const)(
  'a row that was swiped open is closed for the next %s',
  async (type) => {
    const store = createStore();
    const ids = ['a', 'b'];
    const lineups = {
      lineups: ids.map((LineupId) => ({ lineup: { LineupId, Rank: 8 } })),
      long_term_leagues: ids.map((id) => ({ id, league: { id }, currentRanking: { leaderboard: { rank: 8 } } })),
    } as FootballLineupsAnswer;
    store.dispatch(getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, meta));
    store.dispatch(toggleRankingSummaryOpened());
    const Tile = ({ route: { params } }: ScreenProps<'RewardOverview'>) => (
      <FootballLineupTile isUserLineups managerSlug="marie" managerNickname="" item={{ type, ...params }} />
    );
    renderScreen('RewardOverview', Tile, { params: { lineupId: 'a', managerSlug: 'marie' }, store });
    const isOpen = () => JSON.stringify(screen.toJSON()).includes('"borderTopRightRadius":0');
    act(() => void screen.UNSAFE_getByType(ReanimatedSwipeable).props.onSwipeableWillOpen?.());
    expect(isOpen()).toBe(true);
    await act(async () => navigationRef.dispatch(CommonActions.setParams({ lineupId: 'b' })));
    await waitFor(() => expect(isOpen()).toBe(false));
  },
);
