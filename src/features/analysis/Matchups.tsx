import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Controls } from '@/components/gameweeks/Controls';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { Legend } from '@/components/gameweeks/Legend';
import { SortTitle } from '@/components/gameweeks/SortTitle';
import { MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isIos } from '@/platform/operatingSystem';
import type { MatchupRecord } from '@/records/analysis';
import { setMatchupsSelectedTab, setMatchupsSortOrder } from '@/store/analysis/matchupsPrefSlice';
import {
  selectMatchupsAnswer,
  selectMatchupsFilters,
  selectMatchupSelectedEligibleCompetitionName,
  selectMatchupSelectedTab,
  selectMatchupsMyPlayerOnly,
  selectMatchupsSortOrder,
  selectMoreMatchupsAnswer,
  selectSortedMatchups,
} from '@/store/analysis/matchupsSelectors';
import { fetchMatchupsForLeague } from '@/store/analysis/operations';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { AnalysisList } from './AnalysisList';
import { MATCHUP_ITEM_SIZE, MATCHUP_RIGHT_PADDING } from './analysisSizes';
import { MATCHUP_COLUMNS } from './matchupColumns';
import { MatchupItem } from './MatchupItem';
import { RowsLoading } from './RowsLoading';

/** How much of the header slides away, and how far one scrolls until then. */
const HIDDEN_HEIGHT = 106;
const SCROLL_DISTANCE = isIos ? 100 : 250;

/** The header goes with scrolling down and comes back with scrolling up, wherever the list is. */
const useAnimatedHeader = () => {
  const scrollY = useSharedValue(0);
  const distance = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.get(),
    (y, previous) => distance.set(Math.min(Math.max(distance.get() + y - (previous ?? 0), 0), SCROLL_DISTANCE)),
  );
  const marginTopAnim = useAnimatedStyle(() => ({
    marginTop: interpolate(distance.get(), [0, SCROLL_DISTANCE], [0, -HIDDEN_HEIGHT], Extrapolation.CLAMP),
  }));
  return { marginTopAnim, scrollY };
};

const getKey = ({ id }: MatchupRecord) => id;
const renderMatchup = ({ item, extraData }: { item: MatchupRecord; extraData?: MatchupsTabs }) => (
  <MatchupItem item={item} selectedTab={extraData ?? MatchupsTabs.Odds} />
);

/** What each club can expect of its game in the gameweek. */
export const Matchups = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const { marginTopAnim, scrollY } = useAnimatedHeader();
  const rows = useAppSelector(selectSortedMatchups);
  const selectedTab = useAppSelector(selectMatchupSelectedTab);
  const order = useAppSelector(selectMatchupsSortOrder);
  const filters = useAppSelector(selectMatchupsFilters);
  const answer = useAppSelector(selectMatchupsAnswer);
  const more = useAppSelector(selectMoreMatchupsAnswer);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);

  const load = useCallback(() => dispatch(fetchMatchupsForLeague({})), [dispatch]);
  // The landing page has loaded no more than its own. What an earlier visit has left stays until newer rows come. The
  // gameweek can give way to the current one while the page is open.
  useLayoutEffect(() => void load(), [load, gameweekId]);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="Matchups" title={write('gwCenter.landing.matchups')} />
      <StandardPageInnerContainer>
        <Animated.View style={marginTopAnim}>
          <MatchupsFlatListHeader />
        </Animated.View>
        <AnalysisList
          rows={rows}
          answer={answer}
          chosen={[order, filters]}
          load={load}
          more={more}
          loading={<RowsLoading height={MATCHUP_ITEM_SIZE} figures={4} />}
          isOwnOnly={useAppSelector(selectMatchupsMyPlayerOnly)}
          emptyIcon="whistle"
          extraData={selectedTab}
          keyExtractor={getKey}
          renderItem={renderMatchup}
          scrollY={scrollY}
        />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const MatchupsFlatListHeader = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isLoading = useAppSelector(selectMatchupsAnswer) === 'awaited';
  const competitions = useAppSelector(selectMatchupSelectedEligibleCompetitionName);
  const selectedTab = useAppSelector(selectMatchupSelectedTab);
  const order = useAppSelector(selectMatchupsSortOrder);
  const column = {
    disabled: isLoading,
    order,
    onSort: (next: MatchupsSortOrder) => dispatch(setMatchupsSortOrder(next)),
  };
  return (
    <>
      <Controls disabled={isLoading} onPressFilters={() => push('MatchupsFilters')}>
        <PullDownButton neutralOpaqueBackground label={competitions} onPress={() => push('MatchupsLeagues')} />
      </Controls>
      <ThemedView backgroundColorRef="transparent" style={styles.tabs}>
        <SegmentedButton
          data={Object.values(MatchupsTabs).map((value) => ({
            name: write(`gwCenter.matchups.tabs.${value}`),
            value,
          }))}
          selector={selectMatchupSelectedTab}
          onPressItem={(tab) => dispatch(setMatchupsSelectedTab(tab))}
        />
      </ThemedView>
      <Legend
        paddingRight={MATCHUP_RIGHT_PADDING}
        name={
          <SortTitle
            {...column}
            disabled
            leftAligned
            ascOrderFirst
            title="gwCenter.matchups.legendTitle.team"
            orders={[MatchupsSortOrder.TEAM_ACS, MatchupsSortOrder.TEAM_DESC]}
          />
        }
      >
        {MATCHUP_COLUMNS[selectedTab].map(([title, orders]) => (
          <SortTitle key={title} {...column} title={title} orders={orders} />
        ))}
      </Legend>
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingBottom: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
