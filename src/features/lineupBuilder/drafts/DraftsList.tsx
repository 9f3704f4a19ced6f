import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { DraftRecord } from '@/records/lineupBuilder';
import {
  selectLineupBuilderDraftsForGameweek,
  selectHasLineupBuilderFailed,
} from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts, updateDrafts } from '@/store/lineupBuilder/openDrafts';
import {
  selectCanCreateDraft,
  selectLineupBuilderIsLoading,
  selectLineupBuilderIsRefreshing,
  selectLineupBuilderSelectedGameweekId,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { Draft } from './Draft';
import { DraftsListPlaceholder } from './DraftsListPlaceholder';

const renderDraft = ({ item }: { item: DraftRecord }) => <Draft item={item} />;
const DraftSeparator = () => <View style={styles.gap} />;

const DraftsListHeader = () => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <View style={styles.header}>
      <Title size="large" role="heading">
        {t('lineupBuilder.drafts')}
      </Title>
      <IconButton
        dim
        icon="Add"
        label={t('lineupBuilder.addDraft')}
        disabled={!useAppSelector(selectCanCreateDraft)}
        onPress={() => push('CreateDraftModal')}
      />
    </View>
  );
};

/** The gameweek's basketball or baseball drafts. At most one of them is expanded. */
export const DraftsList = () => {
  const dispatch = useAppDispatch();
  const drafts = useAppSelector(selectLineupBuilderDraftsForGameweek);
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const isRefreshing = useAppSelector(selectLineupBuilderIsRefreshing);
  const isLoading = useAppSelector(selectLineupBuilderIsLoading);
  const hasFailed = useAppSelector(selectHasLineupBuilderFailed);
  const isEmpty = !drafts.length;
  useEffect(() => {
    if (gameweekId && isEmpty) dispatch(updateDrafts());
  }, [dispatch, gameweekId, isEmpty]);

  const listRef = useRef<FlatList<DraftRecord>>(null);
  useScrollToTop(listRef);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <StandardPageInnerContainer>
        <FlatList
          ref={listRef}
          data={drafts}
          renderItem={renderDraft}
          keyExtractor={({ draft_id }) => draft_id}
          ItemSeparatorComponent={DraftSeparator}
          ListHeaderComponent={DraftsListHeader}
          ListEmptyComponent={<DraftsListPlaceholder isLoaded={!isLoading && !hasFailed} />}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControlCustom refreshing={isRefreshing} onRefresh={() => dispatch(refreshDrafts())} />
          }
        />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
  gap: { height: SPACING.m },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: SPACING.l,
  },
});
