import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { Legend } from '@/components/gameweeks/Legend';
import { ListControls } from '@/components/gameweeks/ListControls';
import { SortableColumnTitle } from '@/components/gameweeks/SortableColumnTitle';
import { MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isIos } from '@/platform/operatingSystem';
import type { MatchupRecord } from '@/records/analysis';
import { setMatchupsSelectedTab, setMatchupsSortOrder } from '@/store/analysis/matchupsPrefSlice';
import {
  selectMatchupsStatus,
  selectMatchupsFilters,
  selectMatchupSelectedEligibleCompetitionName,
  selectMatchupSelectedTab,
  selectMatchupsMyPlayerOnly,
  selectMatchupsSortOrder,
  selectRemainingMatchupsStatus,
  selectSortedMatchups,
} from '@/store/analysis/matchupsSelectors';
import { fetchMatchupsForLeague } from '@/store/analysis/operations';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { AnalysisList } from './AnalysisList';
import { AnalysisListSkeleton } from './AnalysisListSkeleton';
import { MATCHUP_ITEM_SIZE, MATCHUP_RIGHT_PADDING } from './analysisSizes';
import { MATCHUP_COLUMNS } from './matchupColumns';
import { MatchupItem } from './MatchupItem';

/** Height of the collapsible part of the header, and the scroll distance over which it collapses. */
const COLLAPSIBLE_HEADER_HEIGHT = 106;
const HEADER_COLLAPSE_DISTANCE = isIos ? 100 : 250;

/**
 * Hides the upper part of the header when the user scrolls down and shows it when they scroll up, at any position in
 * the list.
 */
const useAnimatedHeader = () => {
  const scrollY = useSharedValue(0);
  const clampedScrollDistance = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.get(),
    (y, previousY) =>
      clampedScrollDistance.set(
        Math.min(Math.max(clampedScrollDistance.get() + y - (previousY ?? 0), 0), HEADER_COLLAPSE_DISTANCE),
      ),
  );
  const marginTopAnim = useAnimatedStyle(() => ({
    marginTop: interpolate(
      clampedScrollDistance.get(),
      [0, HEADER_COLLAPSE_DISTANCE],
      [0, -COLLAPSIBLE_HEADER_HEIGHT],
      Extrapolation.CLAMP,
    ),
  }));
  return { marginTopAnim, scrollY };
};

const getMatchupKey = ({ id }: MatchupRecord) => id;
const renderMatchup = ({ item, extraData }: { item: MatchupRecord; extraData?: MatchupsTabs }) => (
  <MatchupItem item={item} selectedTab={extraData ?? MatchupsTabs.Odds} />
);

/** The gameweek's games from the perspective of each club, with odds, opponent scores and matchup indicators. */
export const Matchups = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { marginTopAnim, scrollY } = useAnimatedHeader();
  const rows = useAppSelector(selectSortedMatchups);
  const selectedTab = useAppSelector(selectMatchupSelectedTab);
  const order = useAppSelector(selectMatchupsSortOrder);
  const filters = useAppSelector(selectMatchupsFilters);
  const status = useAppSelector(selectMatchupsStatus);
  const remainingRowsStatus = useAppSelector(selectRemainingMatchupsStatus);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);

  const loadMatchups = useCallback(() => dispatch(fetchMatchupsForLeague({})), [dispatch]);
  // Fetches the full list, because the landing page only fetches the rows that it shows. Rows from an earlier visit are
  // kept until newer ones arrive. Runs again if the gameweek changes while the page is open.
  useLayoutEffect(() => void loadMatchups(), [loadMatchups, gameweekId]);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="Matchups" title={t('gwCenter.landing.matchups')} />
      <StandardPageInnerContainer>
        <Animated.View style={marginTopAnim}>
          <MatchupsFlatListHeader />
        </Animated.View>
        <AnalysisList
          rows={rows}
          status={status}
          scrollToTopTrigger={[order, filters]}
          load={loadMatchups}
          loadMoreStatus={remainingRowsStatus}
          loading={<AnalysisListSkeleton height={MATCHUP_ITEM_SIZE} statCount={4} />}
          isOwnPlayersOnly={useAppSelector(selectMatchupsMyPlayerOnly)}
          emptyIcon="whistle"
          extraData={selectedTab}
          keyExtractor={getMatchupKey}
          renderItem={renderMatchup}
          scrollY={scrollY}
        />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const MatchupsFlatListHeader = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isLoading = useAppSelector(selectMatchupsStatus) === 'pending';
  const competitionFilterLabel = useAppSelector(selectMatchupSelectedEligibleCompetitionName);
  const selectedTab = useAppSelector(selectMatchupSelectedTab);
  const order = useAppSelector(selectMatchupsSortOrder);
  const columnTitleProps = {
    disabled: isLoading,
    order,
    onSort: (newOrder: MatchupsSortOrder) => dispatch(setMatchupsSortOrder(newOrder)),
  };
  return (
    <>
      <ListControls disabled={isLoading} onPressFilters={() => push('MatchupsFilters')}>
        <PullDownButton
          neutralOpaqueBackground
          label={competitionFilterLabel}
          onPress={() => push('MatchupsLeagues')}
        />
      </ListControls>
      <ThemedView backgroundColorRef="transparent" style={styles.tabs}>
        <SegmentedButton
          data={Object.values(MatchupsTabs).map((value) => ({
            name: t(`gwCenter.matchups.tabs.${value}`),
            value,
          }))}
          selector={selectMatchupSelectedTab}
          onPressItem={(tab) => dispatch(setMatchupsSelectedTab(tab))}
        />
      </ThemedView>
      <Legend
        paddingRight={MATCHUP_RIGHT_PADDING}
        name={
          <SortableColumnTitle
            {...columnTitleProps}
            disabled
            leftAligned
            ascOrderFirst
            title="gwCenter.matchups.legendTitle.team"
            orders={[MatchupsSortOrder.TEAM_ACS, MatchupsSortOrder.TEAM_DESC]}
          />
        }
      >
        {MATCHUP_COLUMNS[selectedTab].map(([title, orders]) => (
          <SortableColumnTitle key={title} {...columnTitleProps} title={title} orders={orders} />
        ))}
      </Legend>
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingBottom: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
