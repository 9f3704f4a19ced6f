import type { OfferRecord } from '@/records/market';
import { initializeLiveOffersFilters, selectLiveOffersActiveFilters } from '@/store/market/filters';
import { getOfferId, liveOffers } from '@/store/market/offers';
import { LiveTransactionsList, renderTransaction, type LiveListConfig } from './LiveTransactionsList';

const offerListConfig: LiveListConfig<OfferRecord> = {
  source: liveOffers,
  getId: getOfferId,
  selectActiveFilters: selectLiveOffersActiveFilters,
  initializeFilters: initializeLiveOffersFilters,
  emptyTextKey: 'market.noOffers',
  renderItem: renderTransaction,
  filtersRoute: 'LiveOffersSettings',
};

export const MarketPageLiveOffers = () => <LiveTransactionsList list={offerListConfig} />;
