import { queryType } from '@/store/queryType';
import type { CardInfoRecord, InstantBuyRecord } from './records';

export const getCardInfo = queryType<CardInfoRecord, { cardId: string; vexaloSlug: string }>('getCardInfo');
export const getInstantBuyInfo = queryType<InstantBuyRecord, { instantBuyId: string }>('getInstantBuyInfo');
