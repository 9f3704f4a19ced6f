import { FlashList } from '@shopify/flash-list';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { GalleryCardRecord } from '@/records/gallery';
import { galleryCards, getGalleryCards, loadMoreGalleryCards, refetchGalleryCards } from '@/store/gallery/cards';
import { useGetManagerCardsSplitQuery } from '@/store/gallery/galleryApi';
import {
  resetCardsState,
  selectGalleryCardsGridCardsByLine,
  selectGalleryCardsIsGridMode,
  selectGalleryManagerSlug,
} from '@/store/gallery/gallerySlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { groupArrayItems } from '@/utils/groupArrayItems';
import { upperFirst } from '@/utils/upperFirst';
import { MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT } from './cardSizes';
import { GalleryCard } from './GalleryCard';
import { GalleryCardLine } from './GalleryCardLine';
import { GalleryCardsHeader } from './GalleryCardsHeader';
import { MediumPlayerCardsLoading } from './MediumPlayerCardsLoading';

/** One card, or those side by side in the grid. */
type Line = readonly GalleryCardRecord[];
const getKey = ([first]: Line) => first?.card.TokenId ?? '';
const cardOf = ([entry]: Line) => (entry ? <GalleryCard entry={entry} /> : null);
const Separator = () => <View style={styles.separator} />;
const MoreLoading = () => (
  <View style={styles.more}>
    <MediumPlayerCardsLoading />
  </View>
);

/** All cards of the manager. */
export const GalleryCards = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    galleryCards.of(id).select,
  );
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const isGrid = useAppSelector((state) => selectGalleryCardsIsGridMode(state, id));
  const cardsByLine = useAppSelector((state) => selectGalleryCardsGridCardsByLine(state, id));
  const split = useGetManagerCardsSplitQuery({ managerSlug });
  useEffect(() => {
    void dispatch(getGalleryCards({ id }));
    return () => void dispatch(resetCardsState({ id }));
  }, [dispatch, id]);

  const lines = useMemo(() => groupArrayItems(rows, isGrid ? cardsByLine : 1), [rows, isGrid, cardsByLine]);
  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreGalleryCards({ id }));
  };
  const refresh = () => {
    void dispatch(refetchGalleryCards({ id }));
    void split.refetch();
  };
  const nothing = hasFailed ? (
    <RequestFailure onRetry={() => void dispatch(getGalleryCards({ id }))} />
  ) : (
    <SmallEmptyState text={upperFirst(translate('gwCenter.emptyStates.noPlayers'))} />
  );
  return (
    <FlashList<Line>
      data={lines}
      extraData={isGrid}
      keyExtractor={getKey}
      getItemType={() => (isGrid ? `${cardsByLine}` : 'card')}
      renderItem={({ item }) => (isGrid ? <GalleryCardLine entries={item} cardsByLine={cardsByLine} /> : cardOf(item))}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<GalleryCardsHeader id={id} split={split} />}
      ListEmptyComponent={loading ? MediumPlayerCardsLoading : nothing}
      ListFooterComponent={isLoadingMore ? MoreLoading : Separator}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
  more: { paddingVertical: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
});
