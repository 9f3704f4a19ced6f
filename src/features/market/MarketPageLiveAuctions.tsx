import type { AuctionRecord } from '@/records/market';
import { initializeLiveAuctionsFilters } from '@/store/market/liveAuctionsFilters';
import { selectLiveAuctionsActiveFilters, selectUniqueLiveAuctions } from '@/store/market/liveAuctionsSelectors';
import { getAuctionId } from '@/store/market/liveAuctionsSlice';
import { getMarketPageLiveAuctions, loadMoreLiveAuctions, refetchLiveAuctions } from '@/store/market/operations';
import { LiveTransactionsList, type LiveList } from './LiveTransactionsList';

const auctions: LiveList<AuctionRecord> = {
  selectTransactions: selectUniqueLiveAuctions,
  getId: getAuctionId,
  selectPages: (state) => state.liveAuctions,
  selectActiveFilters: selectLiveAuctionsActiveFilters,
  initializeFilters: initializeLiveAuctionsFilters,
  load: getMarketPageLiveAuctions,
  loadMore: loadMoreLiveAuctions,
  refetch: refetchLiveAuctions,
  emptyText: 'market.noAuctions',
  filtersRoute: 'LiveAuctionsSettings',
};

export const MarketPageLiveAuctions = () => <LiveTransactionsList list={auctions} />;
