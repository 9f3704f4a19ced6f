import { LiveTransactionsList, type LiveList } from '@/components/market/LiveTransactionsList';
import { initializeLiveAuctionsFilters } from '@/store/market/liveAuctionsFilters';
import {
  selectLiveAuctionsActiveFilters,
  selectLiveAuctionsEndReached,
  selectLiveAuctionsHasFailed,
  selectLiveAuctionsIsLoadingMore,
  selectLiveAuctionsLoading,
  selectUniqueLiveAuctions,
} from '@/store/market/liveAuctionsSelectors';
import { getAuctionId } from '@/store/market/liveAuctionsSlice';
import { getMarketPageLiveAuctions, loadMoreLiveAuctions, refetchLiveAuctions } from '@/store/market/operations';
import type { AuctionRecord } from '@/store/market/records';

const auctions: LiveList<AuctionRecord> = {
  selectTransactions: selectUniqueLiveAuctions,
  getId: getAuctionId,
  selectLoading: selectLiveAuctionsLoading,
  selectHasFailed: selectLiveAuctionsHasFailed,
  selectIsLoadingMore: selectLiveAuctionsIsLoadingMore,
  selectEndReached: selectLiveAuctionsEndReached,
  selectActiveFilters: selectLiveAuctionsActiveFilters,
  initializeFilters: initializeLiveAuctionsFilters,
  load: getMarketPageLiveAuctions,
  loadMore: loadMoreLiveAuctions,
  refetch: refetchLiveAuctions,
  emptyText: 'market.noAuctions',
  filtersRoute: 'LiveAuctionsSettings',
};

export const MarketPageLiveAuctions = () => <LiveTransactionsList list={auctions} />;
