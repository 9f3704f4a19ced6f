import type { OfferRecord } from '@/records/market';
import { initializeLiveOffersFilters, selectLiveOffersActiveFilters } from '@/store/market/filters';
import { getOfferId, liveOffers } from '@/store/market/offers';
import { LiveTransactionsList, renderTransaction, type LiveList } from './LiveTransactionsList';

const offers: LiveList<OfferRecord> = {
  source: liveOffers,
  getId: getOfferId,
  selectActiveFilters: selectLiveOffersActiveFilters,
  initializeFilters: initializeLiveOffersFilters,
  emptyText: 'market.noOffers',
  renderItem: renderTransaction,
  filtersRoute: 'LiveOffersSettings',
};

export const MarketPageLiveOffers = () => <LiveTransactionsList list={offers} />;
