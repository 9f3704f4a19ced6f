import { useEffect } from 'react';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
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
import { MediumPlayerCardList } from './MediumPlayerCardList';

/** A row with a single card in the list, or with several cards in the grid. */
type CardRow = readonly GalleryCardRecord[];
const getRowKey = ([firstCard]: CardRow) => firstCard?.card.TokenId ?? '';
const renderCard = ([galleryCard]: CardRow) => (galleryCard ? <GalleryCard entry={galleryCard} /> : null);

/** A manager's cards, as a list or as a grid. */
export const GalleryCards = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    galleryCards.of(id).select,
  );
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const isGrid = useAppSelector((state) => selectGalleryCardsIsGridMode(state, id));
  const cardsPerRow = useAppSelector((state) => selectGalleryCardsGridCardsByLine(state, id));
  const cardSplitRequest = useGetManagerCardsSplitQuery({ managerSlug }, { skip: !managerSlug });
  useEffect(() => {
    void dispatch(getGalleryCards({ id }));
    return () => void dispatch(resetCardsState({ id }));
  }, [dispatch, id]);
  useRefreshWhenStale(() => dispatch(refetchGalleryCards({ id, silent: true })));
  useReloadOnFilterChange(galleryCards.of(id), () => dispatch(getGalleryCards({ id })));

  const cardRows = groupArrayItems(rows, isGrid ? cardsPerRow : 1);
  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreGalleryCards({ id }));
  };
  const refresh = () => {
    void dispatch(refetchGalleryCards({ id }));
    void cardSplitRequest.refetch();
  };
  return (
    <MediumPlayerCardList<CardRow>
      data={cardRows}
      extraData={isGrid}
      keyExtractor={getRowKey}
      getItemType={() => (isGrid ? `${cardsPerRow}` : 'card')}
      renderItem={({ item }) =>
        isGrid ? <GalleryCardLine galleryCards={item} cardsPerRow={cardsPerRow} /> : renderCard(item)
      }
      ListHeaderComponent={<GalleryCardsHeader id={id} split={cardSplitRequest} />}
      loading={loading}
      isLoadingMore={isLoadingMore}
      isRefreshing={isRefreshing}
      hasFailed={hasFailed}
      hasAnyCards={countCards(cardSplitRequest.data ?? []) > 0}
      onRetry={() => void dispatch(getGalleryCards({ id }))}
      onEndReached={loadMore}
      onRefresh={refresh}
    />
  );
};
