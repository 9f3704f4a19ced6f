import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { POST_FILTERED_AUCTIONS_ENDPOINT, POST_FILTERED_OFFERS_ENDPOINT } from '@/api/endpoints';
import { CARD_RESIZE_WIDTH, hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { LIVE_AUCTIONS_BATCH_SIZE, LIVE_OFFERS_BATCH_SIZE } from '@/constants/market';
import type { AuctionsAnswer, OffersAnswer } from '@/records/market';
import type { PriceInfo } from '@/records/prices';
import { operation, type ThunkContext } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { debounced } from '@/utils/debounced';
import { getOfferId } from './liveOffersSlice';
import * as types from './operationTypes';
import { getDistinct } from './pageReducers';
import { getPostAuctionsBody, getPostOffersBody } from './requestBodies';

/** An operation that loads a part of a list. */
export type Load = () => ThunkAction<Promise<unknown>, RootState, undefined, UnknownAction>;

interface List<Answer> {
  pageSize: number;
  selectRows: (state: RootState) => readonly unknown[];
  /** How many rows the next page follows. */
  countHeld: (state: RootState) => number;
  getRequest: (state: RootState, priceInfo: PriceInfo) => { endpoint: string; body: object };
  /** Puts an empty list where the answer has none. */
  complete: (answer: Partial<Answer>) => Answer;
}

const auctions: List<AuctionsAnswer> = {
  pageSize: LIVE_AUCTIONS_BATCH_SIZE,
  selectRows: (state) => state.liveAuctions.liveAuctions,
  countHeld: (state) => state.liveAuctions.liveAuctions.length,
  getRequest: (state, priceInfo) => ({
    endpoint: `${POST_FILTERED_AUCTIONS_ENDPOINT}?withNextBid=true&withNotifications=true&resizeWidth=${CARD_RESIZE_WIDTH}`,
    body: getPostAuctionsBody(state.liveAuctions.filters, priceInfo),
  }),
  complete: (answer) => ({ ...answer, auctions: answer.auctions ?? [] }),
};

const offers: List<OffersAnswer> = {
  pageSize: LIVE_OFFERS_BATCH_SIZE,
  selectRows: (state) => state.liveOffers.liveOffers,
  countHeld: (state) => getDistinct(state.liveOffers.liveOffers, getOfferId).length,
  getRequest: ({ liveOffers: { filters } }, priceInfo) => ({
    endpoint: `${POST_FILTERED_OFFERS_ENDPOINT}?sort=${filters.order}&resizeWidth=${CARD_RESIZE_WIDTH}`,
    body: getPostOffersBody(filters, priceInfo),
  }),
  complete: (answer) => ({ ...answer, offers: answer.offers ?? [] }),
};

/** Which part of a list to ask for, by how much of it is held. */
type GetPage = (held: number, pageSize: number) => { offset: number; limit: number };
const first: GetPage = (_, pageSize) => ({ offset: 0, limit: pageSize });
/** The server takes the limit as a count: each next page is larger than the last. */
const next: GetPage = (held, pageSize) => ({ offset: held, limit: held + pageSize });
const again: GetPage = (held, pageSize) => ({ offset: 0, limit: Math.max(held, pageSize) });

const load = async <Answer extends object>(
  { pageSize, selectRows, countHeld, getRequest, complete }: List<Answer>,
  getPage: GetPage,
  { getState, rejectWithValue }: ThunkContext,
  complaint: string,
) => {
  const state = getState();
  const priceInfo = selectPriceInfo(state);
  if (!priceInfo) {
    console.error(complaint);
    return rejectWithValue('');
  }
  const page = getPage(countHeld(state), pageSize);
  const result = await QBApi<Partial<Answer>>({ ...getRequest(state, priceInfo), method: RestMethods.Post, ...page });
  const answer = recordOf(result);
  // Rows that came meanwhile would be lost if the list were replaced by what was held before.
  const isOutdated = getPage === again && selectRows(getState()) !== selectRows(state);
  if (!answer || hasError(result) || isOutdated) return rejectWithValue('');
  return {
    ...complete(answer),
    paginationHasNext: result.paginationHasNext,
    paginationHasTooMany: result.paginationHasTooMany,
    paginationTotal: Number.parseInt(result.paginationTotal, 10),
  };
};

export const getMarketPageLiveAuctions = operation(
  types.getMarketPageLiveAuctions,
  (_, context) => load(auctions, first, context, '[getMarketPageLiveAuctions] missing price info'),
  { question: 'liveAuctions' },
);
export const loadMoreLiveAuctions = operation(
  types.loadMoreLiveAuctions,
  (_, context) => load(auctions, next, context, '[loadMoreLiveAuctions] missing price info, cannot fetch'),
  { follows: 'liveAuctions' },
);
export const refetchLiveAuctions = operation(
  types.refetchLiveAuctions,
  (_, context) => load(auctions, again, context, '[refetchLiveAuctions] missing price info, cannot fetch'),
  { follows: 'liveAuctions' },
);

export const getMarketPageLiveOffers = operation(
  types.getMarketPageLiveOffers,
  (_, context) => load(offers, first, context, '[getMarketPageLiveOffers] missing data, cannot fetch data'),
  { question: 'liveOffers' },
);
export const loadMoreLiveOffers = operation(
  types.loadMoreLiveOffers,
  (_, context) => load(offers, next, context, '[loadMoreLiveOffers] missing data, cannot fetch'),
  { follows: 'liveOffers' },
);
export const refetchLiveOffers = operation(
  types.refetchLiveOffers,
  (_, context) => load(offers, again, context, '[refetchLiveOffers] cannot fetch data'),
  { follows: 'liveOffers' },
);

const startAuctions = debounced((dispatch: AppDispatch) => {
  void dispatch(getMarketPageLiveAuctions());
}, DEBOUNCE_FILTER_TIME);
const startOffers = debounced((dispatch: AppDispatch) => {
  void dispatch(getMarketPageLiveOffers());
}, DEBOUNCE_FILTER_TIME);

/** The first page, once the filters have rested. */
export const debouncedGetLiveAuctions = (): PlainOperation<void> => startAuctions;
export const debouncedGetLiveOffers = (): PlainOperation<void> => startOffers;
