import { POST_FILTERED_OFFERS_ENDPOINT } from '@/api/endpoints';
import { CARD_RESIZE_WIDTH, RestMethods } from '@/api/QBApi';
import { LIVE_OFFERS_BATCH_SIZE } from '@/constants/market';
import type { OfferRecord, OffersResponse, OfferFiltersRecord } from '@/records/market';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectPriceInfo } from '@/store/utils/selectors';
import { withFields } from '@/utils/withFields';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import * as types from './operationTypes';
import { getPostOffersBody } from './requestBodies';

export const getOfferId = ({ offer }: OfferRecord) => offer.OfferId;

export const liveOffers: FilteredList<OfferFiltersRecord, OfferRecord> = createFilteredList({
  name: 'liveOffers',
  filters: DEFAULT_OFFERS_FILTERS,
  first: types.getMarketPageLiveOffers,
  next: types.loadMoreLiveOffers,
  again: types.refetchLiveOffers,
  pageSize: LIVE_OFFERS_BATCH_SIZE,
  needsPriceInfo: true,
  request: (filters, state, _, { offset, limit }) => {
    const priceInfo = selectPriceInfo(state);
    return (
      priceInfo && {
        endpoint: `${POST_FILTERED_OFFERS_ENDPOINT}?sort=${filters.order}&resizeWidth=${CARD_RESIZE_WIDTH}`,
        method: RestMethods.Post,
        body: getPostOffersBody(filters, priceInfo),
        limit: offset + limit, // each page is larger than the previous one
      }
    );
  },
  parseResponse: (body: Partial<OffersResponse>) => ({
    ...body,
    offers: withFields(body.offers, 'offer', 'card', 'player'),
  }),
  getRows: ({ offers }) => offers,
  getRowId: getOfferId,
});

export const {
  loadFirst: getMarketPageLiveOffers,
  loadNext: loadMoreLiveOffers,
  loadAgain: refetchLiveOffers,
  set: setLiveOffersFilters,
  change: updateLiveOffersFilters,
  reset: resetLiveOffersFilters,
} = liveOffers;
