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
import { SortTitle } from '@/components/gameweeks/SortTitle';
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
import { MATCHUP_ITEM_SIZE, MATCHUP_RIGHT_PADDING } from './analysisSizes';
import { MATCHUP_COLUMNS } from './matchupColumns';
import { MatchupItem } from './MatchupItem';
import { RowsSkeleton } from './RowsSkeleton';

/**
 * Height of the upper part of the header, which is hidden on scroll, and the scroll distance after which it is hidden.
 */
const HIDDEN_HEADER_HEIGHT = 106;
const HEADER_SCROLL_DISTANCE = isIos ? 100 : 250;

/** Hides the header when the user scrolls down and shows it when they scroll up, at any position in the list. */
const useAnimatedHeader = () => {
  const scrollY = useSharedValue(0);
  const scrolledDistance = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.get(),
    (y, previousY) =>
      scrolledDistance.set(
        Math.min(Math.max(scrolledDistance.get() + y - (previousY ?? 0), 0), HEADER_SCROLL_DISTANCE),
      ),
  );
  const marginTopAnim = useAnimatedStyle(() => ({
    marginTop: interpolate(
      scrolledDistance.get(),
      [0, HEADER_SCROLL_DISTANCE],
      [0, -HIDDEN_HEADER_HEIGHT],
      Extrapolation.CLAMP,
    ),
  }));
  return { marginTopAnim, scrollY };
};

const getKey = ({ id }: MatchupRecord) => id;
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
  const moreStatus = useAppSelector(selectRemainingMatchupsStatus);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);

  const load = useCallback(() => dispatch(fetchMatchupsForLeague({})), [dispatch]);
  // Fetches the full list, because the landing page only fetches the rows that it shows. Rows from an earlier visit are
  // kept until newer ones arrive. Runs again if the gameweek changes while the page is open.
  useLayoutEffect(() => void load(), [load, gameweekId]);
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
          load={load}
          loadMoreStatus={moreStatus}
          loading={<RowsSkeleton height={MATCHUP_ITEM_SIZE} statCount={4} />}
          isOwnPlayersOnly={useAppSelector(selectMatchupsMyPlayerOnly)}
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
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isLoading = useAppSelector(selectMatchupsStatus) === 'pending';
  const competitionsLabel = useAppSelector(selectMatchupSelectedEligibleCompetitionName);
  const selectedTab = useAppSelector(selectMatchupSelectedTab);
  const order = useAppSelector(selectMatchupsSortOrder);
  const sortTitleProps = {
    disabled: isLoading,
    order,
    onSort: (newOrder: MatchupsSortOrder) => dispatch(setMatchupsSortOrder(newOrder)),
  };
  return (
    <>
      <ListControls disabled={isLoading} onPressFilters={() => push('MatchupsFilters')}>
        <PullDownButton neutralOpaqueBackground label={competitionsLabel} onPress={() => push('MatchupsLeagues')} />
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
          <SortTitle
            {...sortTitleProps}
            disabled
            leftAligned
            ascOrderFirst
            title="gwCenter.matchups.legendTitle.team"
            orders={[MatchupsSortOrder.TEAM_ACS, MatchupsSortOrder.TEAM_DESC]}
          />
        }
      >
        {MATCHUP_COLUMNS[selectedTab].map(([title, orders]) => (
          <SortTitle key={title} {...sortTitleProps} title={title} orders={orders} />
        ))}
      </Legend>
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingBottom: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
