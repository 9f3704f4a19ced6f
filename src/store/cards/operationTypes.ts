import type { PlayerLiteRecord } from '@/store/players/records';
import { queryType } from '@/store/queryType';

export const getInstantBuyInfo = queryType<{ player?: PlayerLiteRecord }, { instantBuyId: string }>(
  'getInstantBuyInfo',
);
