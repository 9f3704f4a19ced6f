import type { AuctionRecord } from '@/records/market';
import { getAuctionId, liveAuctions } from '@/store/market/auctions';
import { initializeLiveAuctionsFilters, selectLiveAuctionsActiveFilters } from '@/store/market/filters';
import { LiveTransactionsList, renderTransaction, type LiveList } from './LiveTransactionsList';

const auctions: LiveList<AuctionRecord> = {
  source: liveAuctions,
  getId: getAuctionId,
  selectActiveFilters: selectLiveAuctionsActiveFilters,
  initializeFilters: initializeLiveAuctionsFilters,
  emptyText: 'market.noAuctions',
  renderItem: renderTransaction,
  filtersRoute: 'LiveAuctionsSettings',
};

export const MarketPageLiveAuctions = () => <LiveTransactionsList list={auctions} />;
