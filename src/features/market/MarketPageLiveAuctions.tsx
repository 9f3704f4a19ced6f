import type { AuctionRecord } from '@/records/market';
import { getAuctionId, liveAuctions } from '@/store/market/auctions';
import { initializeLiveAuctionsFilters, selectLiveAuctionsActiveFilters } from '@/store/market/filters';
import { LiveTransactionsList, renderTransaction, type LiveListConfig } from './LiveTransactionsList';

const auctionListConfig: LiveListConfig<AuctionRecord> = {
  source: liveAuctions,
  getId: getAuctionId,
  selectActiveFilters: selectLiveAuctionsActiveFilters,
  initializeFilters: initializeLiveAuctionsFilters,
  emptyTextKey: 'market.noAuctions',
  renderItem: renderTransaction,
  filtersRoute: 'LiveAuctionsSettings',
};

export const MarketPageLiveAuctions = () => <LiveTransactionsList list={auctionListConfig} />;
