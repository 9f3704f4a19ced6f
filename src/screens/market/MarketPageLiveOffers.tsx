import { LiveTransactionsList, type LiveList } from '@/components/market/LiveTransactionsList';
import { initializeLiveOffersFilters } from '@/store/market/liveOffersFilters';
import { selectLiveOffersActiveFilters, selectUniqueLiveOffers } from '@/store/market/liveOffersSelectors';
import { getOfferId } from '@/store/market/liveOffersSlice';
import { getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers } from '@/store/market/operations';
import type { OfferRecord } from '@/store/market/records';

const offers: LiveList<OfferRecord> = {
  selectTransactions: selectUniqueLiveOffers,
  getId: getOfferId,
  selectPages: (state) => state.liveOffers,
  selectActiveFilters: selectLiveOffersActiveFilters,
  initializeFilters: initializeLiveOffersFilters,
  load: getMarketPageLiveOffers,
  loadMore: loadMoreLiveOffers,
  refetch: refetchLiveOffers,
  emptyText: 'market.noOffers',
  filtersRoute: 'LiveOffersSettings',
};

export const MarketPageLiveOffers = () => <LiveTransactionsList list={offers} />;
