import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDraftAutoRefresh } from '@/features/lineupBuilder/useDraftAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingActionButton } from '@/kit/buttons/FloatingActionButton';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballDraftLeagueRecord } from '@/records/lineupBuilder';
import { fetchAllLineupsForDraft } from '@/store/lineupBuilder/draftOperations';
import {
  selectAreFootballLineupsLoaded,
  selectCurrentFootballDraft,
  selectCurrentFootballDraftUniqueId,
  selectLineupsGroupedByLeagueForDraft,
} from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts, updateDrafts } from '@/store/lineupBuilder/openDrafts';
import {
  selectLineupBuilderIsRefreshing,
  selectLineupBuilderSelectedGameweekId,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { DraftsByLeague } from './DraftsByLeague';
import { DraftsListHeaderFootball } from './DraftsListHeaderFootball';
import { DraftsListPlaceholder } from './DraftsListPlaceholder';

/** Delay before each request, so that several changes in quick succession cause a single one. */
const FETCH_DELAY_MS = 200;

/** Loads the gameweek's drafts if there are none yet, and keeps the lineups of the selected draft up to date. */
const useLoadDrafts = () => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const draftUniqueId = useAppSelector(selectCurrentFootballDraftUniqueId);
  useEffect(() => {
    if (!gameweekId || draftUniqueId) return;
    const timer = setTimeout(() => dispatch(updateDrafts()), FETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch, gameweekId, draftUniqueId]);
  useEffect(() => {
    if (!draftUniqueId) return;
    const timer = setTimeout(
      () => void dispatch(fetchAllLineupsForDraft({ draftUniqueId, forceAll: true })),
      FETCH_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [dispatch, draftUniqueId]);
  useDraftAutoRefresh(draftUniqueId, { enabled: !!draftUniqueId, isFetched: true });
};

const renderLeague = ({ item }: { item: FootballDraftLeagueRecord }) => <DraftsByLeague league={item} />;
const LeagueSeparator = () => <View style={styles.gap} />;

/** The selected football draft's lineups, grouped by league. */
export const DraftsListFootball = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const leagues = useAppSelector(selectLineupsGroupedByLeagueForDraft);
  const isRefreshing = useAppSelector(selectLineupBuilderIsRefreshing);
  const hasDraft = useAppSelector((state) => !!selectCurrentFootballDraft(state));
  const areLineupsLoaded = useAppSelector(selectAreFootballLineupsLoaded);
  const listRef = useRef<FlatList<FootballDraftLeagueRecord>>(null);
  useScrollToTop(listRef);
  useLoadDrafts();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <StandardPageInnerContainer>
        <FlatList
          ref={listRef}
          data={leagues}
          renderItem={renderLeague}
          keyExtractor={({ id }) => id}
          ItemSeparatorComponent={LeagueSeparator}
          ListHeaderComponent={DraftsListHeaderFootball}
          ListEmptyComponent={<DraftsListPlaceholder isLoaded={areLineupsLoaded} />}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControlCustom refreshing={isRefreshing} onRefresh={() => dispatch(refreshDrafts())} />
          }
        />
        <FloatingActionButton
          neutral
          icon="AddCircle"
          title={t('lineupBuilder.addLineup')}
          disabled={!hasDraft}
          onPress={() => push('CreateLineupFootball')}
        />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT + SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
  gap: { height: SPACING.m },
});
