import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFreshDraft } from '@/features/lineupBuilder/useFreshDraft';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingActionButton } from '@/kit/buttons/FloatingActionButton';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballDraftLeagueRecord } from '@/records/lineupBuilder';
import { fetchAllLineupsForDraft } from '@/store/lineupBuilder/draftOperations';
import {
  selectAreFootballLineupsKnown,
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
import { NoDrafts } from './NoDrafts';

/** Several changes that follow one another ask once. */
const DELAY = 200;

/** Loads the gameweek's drafts while the selected one is unknown, and the lineups of each that is selected. */
const useLoading = () => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const draftUniqueId = useAppSelector(selectCurrentFootballDraftUniqueId);
  useEffect(() => {
    if (!gameweekId || draftUniqueId) return;
    const timer = setTimeout(() => dispatch(updateDrafts()), DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, gameweekId, draftUniqueId]);
  useEffect(() => {
    if (!draftUniqueId) return;
    const timer = setTimeout(() => void dispatch(fetchAllLineupsForDraft({ draftUniqueId, forceAll: true })), DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, draftUniqueId]);
  useFreshDraft(draftUniqueId, { when: !!draftUniqueId, isAsked: true });
};

const renderLeague = ({ item }: { item: FootballDraftLeagueRecord }) => <DraftsByLeague league={item} />;
const Gap = () => <View style={styles.gap} />;

/** The lineups of one football draft, league by league. */
export const DraftsListFootball = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const leagues = useAppSelector(selectLineupsGroupedByLeagueForDraft);
  const isRefreshing = useAppSelector(selectLineupBuilderIsRefreshing);
  const hasDraft = useAppSelector((state) => !!selectCurrentFootballDraft(state));
  const isKnown = useAppSelector(selectAreFootballLineupsKnown);
  const list = useRef<FlatList<FootballDraftLeagueRecord>>(null);
  useScrollToTop(list);
  useLoading();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <StandardPageInnerContainer>
        <FlatList
          ref={list}
          data={leagues}
          renderItem={renderLeague}
          keyExtractor={({ id }) => id}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={DraftsListHeaderFootball}
          ListEmptyComponent={<NoDrafts isKnown={isKnown} />}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControlCustom refreshing={isRefreshing} onRefresh={() => dispatch(refreshDrafts())} />
          }
        />
        <FloatingActionButton
          neutral
          icon="AddCircle"
          title={write('lineupBuilder.addLineup')}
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
