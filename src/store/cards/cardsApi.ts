import { GET_CARD_INFO_ENDPOINT } from '@/api/endpoints';
import type { CardInfoRecord } from '@/records/cards';
import { apiSlice } from '@/store/apiSlice';
import { dropNullEntries } from '@/utils/dropNullEntries';

/**
 * Request for a card's details. Screens read them from `cardPageSlice`, which keeps the previous response during a
 * refetch.
 */
export const cardsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCardInfo: build.query<CardInfoRecord, { cardId: string; vexaloSlug: string }>({
      query: ({ cardId, vexaloSlug }) => ({
        endpoint: `${GET_CARD_INFO_ENDPOINT}${encodeURIComponent(cardId)}?manager=${encodeURIComponent(vexaloSlug)}`,
        requiredField: 'info.card',
      }),
      transformResponse: dropNullEntries<CardInfoRecord>,
      keepUnusedDataFor: 300,
    }),
  }),
});

export const { useGetCardInfoQuery } = cardsApi;
