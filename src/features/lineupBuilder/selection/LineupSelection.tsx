import { useNavigation } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { FreezeOnLeave } from '@/components/FreezeOnLeave';
import { OddsErrorBanner } from '@/components/games/OddsErrorBanner';
import { LineupBuilderSortOrders } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { useCloseWhenLineupDeleted } from '@/features/lineupBuilder/useCloseWhenLineupDeleted';
import { useLineupAutoRefresh } from '@/features/lineupBuilder/useDraftAutoRefresh';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useT } from '@/hooks/useT';
import { useTeamStatsAutoRefresh } from '@/hooks/useTeamStats';
import { useThemeColor } from '@/hooks/useThemeColor';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { ThemedView } from '@/kit/themed/ThemedView';
import { TopSafeArea } from '@/kit/TopSafeArea';
import { areScreensRemounting } from '@/platform/navigation';
import {
  selectLineupBuilderBaseballCards,
  selectLineupBuilderBasketballCards,
} from '@/store/lineupBuilder/americanCandidates';
import { filterPlayers } from '@/store/lineupBuilder/candidateOperations';
import { selectCards } from '@/store/lineupBuilder/footballCandidates';
import {
  addPlayersDisplayedBatch,
  resetSelectedLineup,
  searchByNameDisabled,
  setCardsSortOrder,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { leaveLineup } from '@/store/lineupBuilder/lineupOperations';
import { resetLineupSelectionState, setIsSelectionHeaderReduced } from '@/store/lineupBuilder/lineupSelectionSlice';
import {
  selectGameweekOfSelectedLineup,
  selectLineupBuilderSelectedCompetitionId,
} from '@/store/lineupBuilder/selectedLineup';
import {
  selectCardsSortOrder,
  selectLineupBuilderPlayersDisplayed,
  selectHasPlayersRequestFailed,
  selectLineupBuilderPlayersLoading,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSport,
  selectArePlayersForOtherPosition,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { HeaderSpace, LineupSelectionAnimatedHeader } from './LineupSelectionAnimatedHeader';
import { LineupSelectionFooter } from './LineupSelectionFooter';
import { LineupSelectionItem, type Candidate } from './LineupSelectionItem';
import { LineupSelectionLoadingSkeleton } from './LineupSelectionLoadingSkeleton';
import { LineupSelectionMainHeader } from './LineupSelectionMainHeader';
import {
  LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT,
  LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT,
  LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT,
  LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT,
} from './selectionSizes';
import { useSelectionHeaderHeight } from './useSelectionHeaderHeight';

const NONE: Candidate[] = [];
const CANDIDATE_SELECTORS: Partial<Record<Sports, (state: RootState) => readonly Candidate[]>> = {
  [Sports.VexaloFootball]: selectCards,
  [Sports.VexaloBasketball]: selectLineupBuilderBasketballCards,
  [Sports.VexaloBaseball]: selectLineupBuilderBaseballCards,
};

const renderCandidate: ListRenderItem<Candidate> = ({ item }) => <LineupSelectionItem item={item} />;
const Separator = () => <View style={styles.gap} />;

const NoCandidates = () => {
  const t = useT();
  return (
    <SmallEmptyState
      icon="vexaloCard"
      text={t('lineupBuilder.selection.noCard')}
      subText={t('lineupBuilder.selection.noCardSub')}
    />
  );
};

/**
 * Fetches the candidates for the selected position, and refreshes them when they are several hours old. Returns a
 * function that fetches them again.
 */
const useLoadCandidates = () => {
  const dispatch = useAppDispatch();
  const competitionId = useAppSelector(selectLineupBuilderSelectedCompetitionId);
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectGameweekOfSelectedLineup);
  const loadCandidates = useCallback(() => {
    if (competitionId) void dispatch(filterPlayers({ competitionId }));
  }, [competitionId, dispatch]);
  useEffect(loadCandidates, [loadCandidates]);
  useRefreshWhenStale(() => competitionId && dispatch(filterPlayers({ competitionId, silent: true })));
  useTeamStatsAutoRefresh(sport === Sports.VexaloFootball ? gameweek : undefined);
  // Refetches the candidates if the user selects another position in the lineup summary, which opens on top of this
  // screen.
  const hasPositionChanged = useAppSelector(selectArePlayersForOtherPosition);
  useEffect(() => {
    if (hasPositionChanged) loadCandidates();
  }, [hasPositionChanged, loadCandidates]);
  return loadCandidates;
};

const ListHeader = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectGameweekOfSelectedLineup);
  return (
    <>
      <HeaderSpace />
      {sport === Sports.VexaloFootball && <OddsErrorBanner gameweek={gameweek} />}
    </>
  );
};

const CandidateList = ({ load }: { load: () => void }) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectLineupBuilderSport);
  const candidates = useAppSelector(CANDIDATE_SELECTORS[sport] ?? (() => NONE));
  const isLoading = useAppSelector(selectLineupBuilderPlayersLoading);
  const hasFailed = useAppSelector(selectHasPlayersRequestFailed);
  const displayLimit = useAppSelector(selectLineupBuilderPlayersDisplayed);
  const paddingTop = useSelectionHeaderHeight() + SPACING.l;
  const listRef = useRef<FlashListRef<Candidate>>(null);
  const sortOrder = useAppSelector(selectCardsSortOrder);
  const searchText = useAppSelector(selectLineupBuilderSearchByNameInput);
  useScrollToTopOnChange([sortOrder, searchText], listRef);

  // The header is hidden while the user scrolls down and shown again as soon as they scroll up.
  const lastScrollOffset = useRef(0);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // Ignores the additional event with the same offset that React Native Web sends when the list stops scrolling.
    if (y === lastScrollOffset.current) return;
    const shouldReduceHeader = y > lastScrollOffset.current && y > LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT;
    dispatch(setIsSelectionHeaderReduced(shouldReduceHeader));
    if (y >= 0) lastScrollOffset.current = y;
  };
  if (isLoading) return <LineupSelectionLoadingSkeleton paddingTop={paddingTop} />;
  // After a failure, cached candidates aren't shown, because they may be for another position or other filters.
  if (hasFailed) {
    return (
      <View style={{ paddingTop }}>
        <RequestErrorMessage onRetry={load} />
      </View>
    );
  }
  return (
    <LongList
      ref={listRef}
      data={candidates}
      renderItem={renderCandidate}
      keyExtractor={({ card }) => card.TokenId}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={ListHeader}
      ListEmptyComponent={NoCandidates}
      onEndReachedThreshold={0.5}
      // If the list is shorter than the display limit, there are no more candidates.
      onEndReached={() => candidates.length === displayLimit && dispatch(addPlayersDisplayedBatch())}
      onScroll={handleScroll}
      scrollEventThrottle={16}
      bounces={false}
      contentContainerStyle={styles.content}
    />
  );
};

/** Screen for picking the cards of a lineup. */
export const LineupSelection = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const navigation = useNavigation();
  useNavigationBar(useThemeColor('surfaceContainerHighest'));
  const loadCandidates = useLoadCandidates();
  useLineupAutoRefresh();
  useCloseWhenLineupDeleted();

  useEffect(() => {
    dispatch(setCardsSortOrder(LineupBuilderSortOrders.Score_DESC));
  }, [dispatch]);
  // The state is reset in `beforeRemove`, before another lineup can be opened. The cleanup resets it too, because
  // leaving the tab can remove the screen without that event.
  const hasReset = useRef(false);
  useEffect(() => {
    const reset = () => {
      if (hasReset.current) return;
      hasReset.current = true;
      dispatch(resetSelectedLineup());
      dispatch(searchByNameDisabled());
      dispatch(resetLineupSelectionState());
    };
    const unsubscribe = navigation.addListener('beforeRemove', ({ data: { action } }) => {
      // Changes are discarded when the user goes back, including with the system's back button or gesture. After saving
      // (`NAVIGATE`) or a tap on the tab (`POP_TO_TOP`), they are kept, and the list of drafts reopens an unsaved
      // lineup.
      if (action.type !== 'NAVIGATE' && action.type !== 'POP_TO_TOP') dispatch(leaveLineup());
      reset();
    });
    return () => {
      unsubscribe();
      if (!areScreensRemounting()) reset();
    };
  }, [dispatch, navigation]);

  return (
    <FreezeOnLeave>
      <ThemedView backgroundColorRef="secondaryFixed" style={styles.screen}>
        <TopSafeArea style={styles.screen}>
          <LineupSelectionMainHeader leave={() => goBack()} />
          <ThemedView backgroundColorRef="surface" style={styles.screen}>
            <CandidateList load={loadCandidates} />
            <LineupSelectionAnimatedHeader />
            <LineupSelectionFooter />
          </ThemedView>
        </TopSafeArea>
      </ThemedView>
    </FreezeOnLeave>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  gap: { height: LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT },
  content: {
    paddingBottom:
      LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT +
      LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT +
      SPACING.l +
      layout.bottomInset,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
});
