import { useEffect } from 'react';
import { MediumPlayerCardsList } from '@/features/gallery/cards/MediumPlayerCardsList';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import type { RosterPriceRecord } from '@/records/gallery';
import { useGetRoasterPriceFinancialHistoryQuery } from '@/store/gallery/galleryApi';
import { resetRoasterPriceState, selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import {
  getGalleryRoasterPrice,
  loadMoreRoasterPrice,
  refetchRoasterPrice,
  rosterPrice,
  selectRoasterPriceCurrencyFilters,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { RoasterPriceCardComponent } from './RoasterPriceCardComponent';
import { RoasterPriceHeader } from './RoasterPriceHeader';

const getKey = ({ card }: RosterPriceRecord) => card.TokenId;

/** Value of the manager's cards, in total and per card. Each visit starts with the user's main currency. */
export const GalleryRoasterPrice = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const currency = useAppSelector((state) => selectRoasterPriceCurrencyFilters(state, id));
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    rosterPrice.of(id).select,
  );
  const historyQuery = useGetRoasterPriceFinancialHistoryQuery({ managerSlug, currency }, { skip: !managerSlug });
  useEffect(() => {
    void dispatch(getGalleryRoasterPrice({ id }));
    return () => void dispatch(resetRoasterPriceState({ id }));
  }, [dispatch, id, mainCurrency]);
  useRefreshWhenStale(() => dispatch(refetchRoasterPrice({ id, silent: true })));

  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreRoasterPrice({ id }));
  };
  const refresh = () => {
    void dispatch(refetchRoasterPrice({ id }));
    void historyQuery.refetch();
  };
  return (
    <MediumPlayerCardsList
      closeToHeader
      data={rows}
      extraData={currency}
      keyExtractor={getKey}
      renderItem={({ item }) => <RoasterPriceCardComponent data={item} currentCurrency={currency} />}
      ListHeaderComponent={<RoasterPriceHeader id={id} history={historyQuery} />}
      loading={loading}
      isLoadingMore={isLoadingMore}
      isRefreshing={isRefreshing}
      hasFailed={hasFailed}
      onRetry={() => void dispatch(getGalleryRoasterPrice({ id }))}
      onEndReached={loadMore}
      onRefresh={refresh}
    />
  );
};
