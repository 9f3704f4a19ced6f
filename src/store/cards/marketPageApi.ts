import {
  GET_AUCTION_DETAILS_ENDPOINT,
  GET_INSTANT_BUY_INFO_ENDPOINT,
  GET_OFFER_DETAILS_ENDPOINT,
} from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import type { AuctionDetailsRecord, InstantBuyRecord, OfferDetailsRecord } from '@/records/cards';
import { apiSlice } from '@/store/apiSlice';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { withFields } from '@/utils/withFields';

/** Requests for a single auction, instant buy or offer, current or past. */
export const marketPageApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAuctionDetails: build.query<AuctionDetailsRecord, { auctionId: string }>({
      query: ({ auctionId }) => ({
        endpoint: GET_AUCTION_DETAILS_ENDPOINT + encodeURIComponent(auctionId),
        requiredField: 'auction',
      }),
      transformResponse: dropNullEntries<AuctionDetailsRecord>,
    }),
    getInstantBuyInfo: build.query<InstantBuyRecord, { instantBuyId: string }>({
      query: ({ instantBuyId }) => ({
        endpoint: fillPathPlaceholders(GET_INSTANT_BUY_INFO_ENDPOINT, { instantBuyId }),
        requiredField: 'instantBuy',
      }),
    }),
    getOfferDetails: build.query<OfferDetailsRecord, { offerId: string }>({
      query: ({ offerId }) => ({
        endpoint: GET_OFFER_DETAILS_ENDPOINT + encodeURIComponent(offerId),
        requiredField: 'offer',
      }),
      transformResponse: (offer: OfferDetailsRecord) => ({
        ...offer,
        players_sent: withFields(offer.players_sent, 'card'),
        players_received: withFields(offer.players_received, 'card'),
      }),
    }),
  }),
});

export const { useGetAuctionDetailsQuery, useGetInstantBuyInfoQuery, useGetOfferDetailsQuery } = marketPageApi;
