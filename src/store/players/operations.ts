import { GET_CARDS_OWNED_ENDPOINT } from '@/api/endpoints';
import { hasError, listOf, QBApi } from '@/api/QBApi';
import type { OwnedCardRecord } from '@/records/cards';
import { operation } from '@/store/operation';
import { selectVexaloSlug } from '@/store/user/selectors';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';

export const getCardsOwned = operation(
  types.getCardsOwned,
  async ({ playerId }, { getState, rejectWithValue }) => {
    const slug = selectVexaloSlug(getState());
    if (!slug) {
      console.error('[fetchCardsOwned] no vexaloSlug');
      return rejectWithValue('');
    }
    const path = [playerId, slug].map(encodeURIComponent).join('/');
    const result = await QBApi<OwnedCardRecord[]>({ endpoint: `${GET_CARDS_OWNED_ENDPOINT}${path}?withDetails=true` });
    if (hasError(result)) return rejectWithValue(String(result.error));
    const cards = listOf(result);
    return cards ? { cards: entriesWith(cards, 'card'), playerId } : rejectWithValue('No cards');
  },
  { question: ({ playerId }) => `cardsOwned ${playerId}` },
);
