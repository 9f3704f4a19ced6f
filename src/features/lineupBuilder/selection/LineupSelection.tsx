import { useNavigation } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { OddsFailure } from '@/components/games/OddsFailure';
import { KeptOnLeaving } from '@/components/KeptOnLeaving';
import { LineupBuilderSortOrders } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { useFreshLineup } from '@/features/lineupBuilder/useFreshDraft';
import { useLeaveDeletedLineup } from '@/features/lineupBuilder/useLeaveDeletedLineup';
import { useFreshPage } from '@/hooks/useFresh';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useFreshTeamsStats } from '@/hooks/useTeamsStats';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { ClearOfNotch } from '@/kit/ClearOfNotch';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import { ThemedView } from '@/kit/themed/ThemedView';
import { areScreensBeginningAnew } from '@/platform/navigation';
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
import { selectGameweekOfLineup, selectLineupBuilderSelectedCompetitionId } from '@/store/lineupBuilder/selectedLineup';
import {
  selectCardsSortOrder,
  selectLineupBuilderPlayersDisplayed,
  selectLineupBuilderPlayersFailed,
  selectLineupBuilderPlayersLoading,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSport,
  selectPlayersAreForAnotherPosition,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { LineupSelectionAnimatedHeader } from './LineupSelectionAnimatedHeader';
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
const LISTS: Partial<Record<Sports, (state: RootState) => readonly Candidate[]>> = {
  [Sports.VexaloFootball]: selectCards,
  [Sports.VexaloBasketball]: selectLineupBuilderBasketballCards,
  [Sports.VexaloBaseball]: selectLineupBuilderBaseballCards,
};

const renderCandidate: ListRenderItem<Candidate> = ({ item }) => <LineupSelectionItem item={item} />;
const Gap = () => <View style={styles.gap} />;

const NoCandidates = () => {
  const write = useWrite();
  return (
    <SmallEmptyState
      icon="vexaloCard"
      text={write('lineupBuilder.selection.noCard')}
      subText={write('lineupBuilder.selection.noCardSub')}
    />
  );
};

/** Asks for the candidates of what is open now, and again after some hours. */
const useCandidates = () => {
  const dispatch = useAppDispatch();
  const competitionId = useAppSelector(selectLineupBuilderSelectedCompetitionId);
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectGameweekOfLineup);
  const load = useCallback(() => {
    if (competitionId) void dispatch(filterPlayers({ competitionId }));
  }, [competitionId, dispatch]);
  useEffect(load, [load]);
  useFreshPage(() => competitionId && dispatch(filterPlayers({ competitionId, quietly: true })));
  useFreshTeamsStats(sport === Sports.VexaloFootball ? gameweek : undefined);
  // The lineup's summary, which lies on this screen, can lead to another position.
  const isOutdated = useAppSelector(selectPlayersAreForAnotherPosition);
  useEffect(() => {
    if (isOutdated) load();
  }, [isOutdated, load]);
  return load;
};

const FailedOdds = () => <OddsFailure gameweek={useAppSelector(selectGameweekOfLineup)} />;

const Candidates = ({ load }: { load: () => void }) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectLineupBuilderSport);
  const candidates = useAppSelector(LISTS[sport] ?? (() => NONE));
  const isLoading = useAppSelector(selectLineupBuilderPlayersLoading);
  const hasFailed = useAppSelector(selectLineupBuilderPlayersFailed);
  const displayed = useAppSelector(selectLineupBuilderPlayersDisplayed);
  const paddingTop = useSelectionHeaderHeight() + SPACING.l;
  const list = useRef<FlashListRef<Candidate>>(null);
  const order = useAppSelector(selectCardsSortOrder);
  const search = useAppSelector(selectLineupBuilderSearchByNameInput);
  useScrollToTopWhen([order, search], list);

  // The header makes room for whoever scrolls down, and is back as soon as he turns back.
  const lastOffset = useRef(0);
  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // Browsers tell once more where the list has come to rest.
    if (y === lastOffset.current) return;
    const isReduced = y > lastOffset.current && y > LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT;
    dispatch(setIsSelectionHeaderReduced(isReduced));
    if (y >= 0) lastOffset.current = y;
  };
  if (isLoading) return <LineupSelectionLoadingSkeleton paddingTop={paddingTop} />;
  // What is still held was meant for another position, or for other filters.
  if (hasFailed) {
    return (
      <View style={{ paddingTop }}>
        <RequestFailure onRetry={load} />
      </View>
    );
  }
  return (
    <LongList
      ref={list}
      data={candidates}
      renderItem={renderCandidate}
      keyExtractor={({ card }) => card.TokenId}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={sport === Sports.VexaloFootball ? FailedOdds : undefined}
      ListEmptyComponent={NoCandidates}
      onEndReachedThreshold={0.5}
      // A list that is shorter than what it may show has no more.
      onEndReached={() => candidates.length === displayed && dispatch(addPlayersDisplayedBatch())}
      onScroll={scroll}
      scrollEventThrottle={16}
      bounces={false}
      contentContainerStyle={{ ...styles.content, paddingTop }}
    />
  );
};

/** Where a lineup is filled, card by card. */
export const LineupSelection = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const navigation = useNavigation();
  useNavigationBar(useThemeColor('surfaceContainerHighest'));
  const load = useCandidates();
  useFreshLineup();
  useLeaveDeletedLineup();

  useEffect(() => {
    dispatch(setCardsSortOrder(LineupBuilderSortOrders.Score_DESC));
  }, [dispatch]);
  // It must be done before the next lineup can be opened; a tab that is left takes the screen without a word.
  const hasLeft = useRef(false);
  useEffect(() => {
    const reset = () => {
      if (hasLeft.current) return;
      hasLeft.current = true;
      dispatch(resetSelectedLineup());
      dispatch(searchByNameDisabled());
      dispatch(resetLineupSelectionState());
    };
    const end = navigation.addListener('beforeRemove', ({ data: { action } }) => {
      // Whoever saves goes straight to his drafts, and a press on the tab gives nothing up: they open the lineup again. All
      // other ways out lead back, the phone's own as well.
      if (action.type !== 'NAVIGATE' && action.type !== 'POP_TO_TOP') dispatch(leaveLineup());
      reset();
    });
    return () => {
      end();
      if (!areScreensBeginningAnew()) reset();
    };
  }, [dispatch, navigation]);

  return (
    <KeptOnLeaving>
      <ThemedView backgroundColorRef="secondaryFixed" style={styles.screen}>
        <ClearOfNotch style={styles.screen}>
          <LineupSelectionMainHeader leave={() => goBack()} />
          <ThemedView backgroundColorRef="surface" style={styles.screen}>
            <Candidates load={load} />
            <LineupSelectionAnimatedHeader />
            <LineupSelectionFooter />
          </ThemedView>
        </ClearOfNotch>
      </ThemedView>
    </KeptOnLeaving>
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
