import type { CardInfoRecord, InstantBuyRecord } from '@/records/cards';
import { queryType } from '@/store/queryType';

export const getCardInfo = queryType<CardInfoRecord, { cardId: string; vexaloSlug: string }>('getCardInfo');
export const getInstantBuyInfo = queryType<InstantBuyRecord, { instantBuyId: string }>('getInstantBuyInfo');
