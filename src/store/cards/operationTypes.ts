import type { CardInfoRecord, InstantBuyRecord } from '@/records/cards';
import { createQueryType } from '@/store/createQueryType';

export const getCardInfo = createQueryType<CardInfoRecord, { cardId: string; vexaloSlug: string }>('getCardInfo');
export const getInstantBuyInfo = createQueryType<InstantBuyRecord, { instantBuyId: string }>('getInstantBuyInfo');
