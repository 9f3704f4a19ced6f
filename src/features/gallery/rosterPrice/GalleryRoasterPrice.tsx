import { useEffect } from 'react';
import { MediumPlayerCardList } from '@/features/gallery/cards/MediumPlayerCardList';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import type { RosterPriceRecord } from '@/records/gallery';
import { useGetRoasterPriceFinancialHistoryQuery } from '@/store/gallery/galleryApi';
import { resetRoasterPriceState, selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import {
  getGalleryRoasterPrice,
  loadMoreRoasterPrice,
  refetchRoasterPrice,
  rosterPrices,
  selectRoasterPriceCurrencyFilters,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { RoasterPriceCardComponent } from './RoasterPriceCardComponent';
import { RoasterPriceHeader } from './RoasterPriceHeader';

const getCardId = ({ card }: RosterPriceRecord) => card.TokenId;

/** Value of the manager's cards, in total and per card. Each visit starts with the user's main currency. */
export const GalleryRoasterPrice = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const currency = useAppSelector((state) => selectRoasterPriceCurrencyFilters(state, id));
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    rosterPrices.of(id).select,
  );
  const historyRequest = useGetRoasterPriceFinancialHistoryQuery({ managerSlug, currency }, { skip: !managerSlug });
  // Also runs when the main currency changes, because the request contains the currency.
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
    void historyRequest.refetch();
  };
  return (
    <MediumPlayerCardList
      withoutEmptyStateMargin
      data={rows}
      extraData={currency}
      keyExtractor={getCardId}
      renderItem={({ item }) => <RoasterPriceCardComponent data={item} currentCurrency={currency} />}
      ListHeaderComponent={<RoasterPriceHeader id={id} history={historyRequest} />}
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
