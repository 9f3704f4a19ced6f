import {
  GET_AUCTION_DETAILS_ENDPOINT,
  GET_INSTANT_BUY_INFO_ENDPOINT,
  GET_OFFER_DETAILS_ENDPOINT,
} from '@/api/endpoints';
import { withValues } from '@/api/withValues';
import type { AuctionDetailsRecord, InstantBuyRecord, OfferDetailsRecord } from '@/records/cards';
import { apiSlice } from '@/store/apiSlice';
import { entriesWith } from '@/utils/entriesWith';
import { withoutGaps } from '@/utils/withoutGaps';

/** What is for sale, or was, by its id. */
export const marketPageApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAuctionDetails: build.query<AuctionDetailsRecord, { auctionId: string }>({
      query: ({ auctionId }) => ({
        endpoint: GET_AUCTION_DETAILS_ENDPOINT + encodeURIComponent(auctionId),
        needs: 'auction',
      }),
      transformResponse: withoutGaps<AuctionDetailsRecord>,
    }),
    getInstantBuyInfo: build.query<InstantBuyRecord, { instantBuyId: string }>({
      query: ({ instantBuyId }) => ({
        endpoint: withValues(GET_INSTANT_BUY_INFO_ENDPOINT, { instantBuyId }),
        needs: 'instantBuy',
      }),
    }),
    getOfferDetails: build.query<OfferDetailsRecord, { offerId: string }>({
      query: ({ offerId }) => ({ endpoint: GET_OFFER_DETAILS_ENDPOINT + encodeURIComponent(offerId), needs: 'offer' }),
      transformResponse: (offer: OfferDetailsRecord) => ({
        ...offer,
        players_sent: entriesWith(offer.players_sent, 'card'),
        players_received: entriesWith(offer.players_received, 'card'),
      }),
    }),
  }),
});

export const { useGetAuctionDetailsQuery, useGetInstantBuyInfoQuery, useGetOfferDetailsQuery } = marketPageApi;
