import { useEffect } from 'react';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFreshPage } from '@/hooks/useFresh';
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
import { countCards } from '@/utils/cardSplits';
import { groupArrayItems } from '@/utils/groupArrayItems';
import { GalleryCard } from './GalleryCard';
import { GalleryCardLine } from './GalleryCardLine';
import { GalleryCardsHeader } from './GalleryCardsHeader';
import { MediumPlayerCardsList } from './MediumPlayerCardsList';

/** One card, or those side by side in the grid. */
type Line = readonly GalleryCardRecord[];
const getKey = ([first]: Line) => first?.card.TokenId ?? '';
const cardOf = ([entry]: Line) => (entry ? <GalleryCard entry={entry} /> : null);

/** All cards of the manager. */
export const GalleryCards = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    galleryCards.of(id).select,
  );
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const isGrid = useAppSelector((state) => selectGalleryCardsIsGridMode(state, id));
  const cardsByLine = useAppSelector((state) => selectGalleryCardsGridCardsByLine(state, id));
  const split = useGetManagerCardsSplitQuery({ managerSlug }, { skip: !managerSlug });
  useEffect(() => {
    void dispatch(getGalleryCards({ id }));
    return () => void dispatch(resetCardsState({ id }));
  }, [dispatch, id]);
  useFreshPage(() => dispatch(refetchGalleryCards({ id, quietly: true })));
  useFiltersInForce(galleryCards.of(id), () => dispatch(getGalleryCards({ id })));

  const lines = groupArrayItems(rows, isGrid ? cardsByLine : 1);
  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreGalleryCards({ id }));
  };
  const refresh = () => {
    void dispatch(refetchGalleryCards({ id }));
    void split.refetch();
  };
  return (
    <MediumPlayerCardsList<Line>
      data={lines}
      extraData={isGrid}
      keyExtractor={getKey}
      getItemType={() => (isGrid ? `${cardsByLine}` : 'card')}
      renderItem={({ item }) => (isGrid ? <GalleryCardLine entries={item} cardsByLine={cardsByLine} /> : cardOf(item))}
      ListHeaderComponent={<GalleryCardsHeader id={id} split={split} />}
      loading={loading}
      isLoadingMore={isLoadingMore}
      isRefreshing={isRefreshing}
      hasFailed={hasFailed}
      isFilteredOut={countCards(split.data ?? []) > 0}
      onRetry={() => void dispatch(getGalleryCards({ id }))}
      onEndReached={loadMore}
      onRefresh={refresh}
    />
  );
};
