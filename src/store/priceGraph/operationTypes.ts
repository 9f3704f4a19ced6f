import type { PriceGraphResponse } from '@/records/priceGraph';
import { createOperationType, type SilentOption } from '@/store/createOperation';

/** `routeId` is the route key of the player page that the graph belongs to. */
export const getPlayerPriceGraphData = createOperationType<
  { routeId: string; priceGraphData: PriceGraphResponse },
  { routeId: string } & SilentOption
>('priceGraph/graphDetailsFetched');
