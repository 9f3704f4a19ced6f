import { POST_FILTERED_AUCTIONS_ENDPOINT } from '@/api/endpoints';
import { CARD_RESIZE_WIDTH, RestMethods } from '@/api/QBApi';
import { LIVE_AUCTIONS_BATCH_SIZE } from '@/constants/market';
import type { AuctionRecord, AuctionsResponse, MarketFiltersRecord } from '@/records/market';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectPriceInfo } from '@/store/utils/selectors';
import { withFields } from '@/utils/withFields';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import * as types from './operationTypes';
import { getPostAuctionsBody } from './requestBodies';

export const getAuctionId = ({ auction }: AuctionRecord) => auction.AuctionId;

export const liveAuctions: FilteredList<MarketFiltersRecord, AuctionRecord> = createFilteredList({
  name: 'liveAuctions',
  filters: DEFAULT_AUCTIONS_FILTERS,
  first: types.getMarketPageLiveAuctions,
  next: types.loadMoreLiveAuctions,
  again: types.refetchLiveAuctions,
  pageSize: LIVE_AUCTIONS_BATCH_SIZE,
  needsPriceInfo: true,
  request: (filters, state, _, { offset, limit }) => {
    const priceInfo = selectPriceInfo(state);
    return (
      priceInfo && {
        endpoint: `${POST_FILTERED_AUCTIONS_ENDPOINT}?withNextBid=true&withNotifications=true&resizeWidth=${CARD_RESIZE_WIDTH}`,
        method: RestMethods.Post,
        body: getPostAuctionsBody(filters, priceInfo),
        limit: offset + limit, // each page is larger than the previous one
      }
    );
  },
  parseResponse: (body: Partial<AuctionsResponse>) => ({
    ...body,
    auctions: withFields(body.auctions, 'auction', 'card', 'player'),
  }),
  getRows: ({ auctions }) => auctions,
  getRowId: getAuctionId,
});

export const {
  loadFirst: getMarketPageLiveAuctions,
  loadNext: loadMoreLiveAuctions,
  loadAgain: refetchLiveAuctions,
  set: setMarketPageLiveAuctionsFilters,
  change: updateLiveAuctionsFilters,
  reset: resetLiveAuctionsFilters,
  selectFilters: selectLiveAuctionsFilters,
  selectVisibleRows: selectUniqueLiveAuctions,
} = liveAuctions;
