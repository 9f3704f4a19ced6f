import { GET_CARD_INFO_ENDPOINT } from '@/api/endpoints';
import type { CardInfoRecord } from '@/records/cards';
import { apiSlice } from '@/store/apiSlice';
import { withoutGaps } from '@/utils/withoutGaps';

/** The answer is read from the store, which still holds the last one when a card is asked for again. */
export const cardsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCardInfo: build.query<CardInfoRecord, { cardId: string; vexaloSlug: string }>({
      query: ({ cardId, vexaloSlug }) => ({
        endpoint: `${GET_CARD_INFO_ENDPOINT}${encodeURIComponent(cardId)}?manager=${encodeURIComponent(vexaloSlug)}`,
        needs: 'info.card',
      }),
      transformResponse: withoutGaps<CardInfoRecord>,
      keepUnusedDataFor: 300,
    }),
  }),
});

export const { useGetCardInfoQuery } = cardsApi;
