import type { PriceGraphAnswer } from '@/records/priceGraph';
import { operationType, type Quiet } from '@/store/operation';

/** `routeId` is the key of the page that the graph stands on. */
export const getPlayerPriceGraphData = operationType<
  { routeId: string; priceGraphData: PriceGraphAnswer },
  { routeId: string } & Quiet
>('priceGraph/graphDetailsFetched');
