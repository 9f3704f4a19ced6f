import type { OfferRecord } from '@/records/market';
import { initializeLiveOffersFilters } from '@/store/market/liveOffersFilters';
import { selectLiveOffersActiveFilters, selectUniqueLiveOffers } from '@/store/market/liveOffersSelectors';
import { getOfferId } from '@/store/market/liveOffersSlice';
import { getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers } from '@/store/market/operations';
import { LiveTransactionsList, type LiveList } from './LiveTransactionsList';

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
