import { POST_PLAYER_PRICE_GRAPH_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import type { GraphTimeFrames } from '@/constants/playerPage';
import type { PriceGraphResponse, PriceGraphRecord } from '@/records/priceGraph';
import { createOperation } from '@/store/createOperation';
import type { AppThunk } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getPriceGraphDates } from '@/utils/graphPeriods';
import { capitalize } from '@/utils/texts';
import * as types from './operationTypes';
import { updatePriceGraph } from './priceGraphSlice';

const getRequestBody = (graph: PriceGraphRecord, vexaloSlug: string) => ({
  currency: graph.currency,
  end_date: graph.priceGraphEndDate,
  expired: graph.priceGraphShowExpiredListings,
  player_id: graph.playerId,
  scarcity: capitalize(graph.scarcity), // for example, "Super rare"
  vexalo_slug: vexaloSlug,
  start_date: graph.priceGraphStartDate,
  seasonality_filter: graph.cardSeasonType,
  seasons: graph.seasons.filter((season) => season !== 'all').map(Number),
  split_graphs: true,
  positions: graph.positions,
});

/** Fetches the prices of a page's graph, using its selected filters. */
export const getPlayerPriceGraphData = createOperation(
  types.getPlayerPriceGraphData,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const graph = getState().priceGraph.entities[routeId];
    if (!graph?.playerId) {
      console.error('[getPlayerPriceGraphData] missing data, cannot fetch price graph data');
      return rejectWithValue('No player');
    }
    const body = getRequestBody(graph, selectVexaloSlug(getState()));
    const endpoint = POST_PLAYER_PRICE_GRAPH_ENDPOINT;
    const result = await QBApi<PriceGraphResponse>({ endpoint, method: RestMethods.Post, body });
    if (hasError(result)) return rejectWithValue(String(result.error));
    const priceGraphData = getData(result);
    return priceGraphData ? { routeId, priceGraphData } : rejectWithValue('No prices');
  },
  { takeLatest: ({ routeId }) => `priceGraph ${routeId}` },
);

/**
 * Changes the graph's period and refetches the prices. The new dates apply immediately, so that they are also used if a
 * filter changes while the prices are loading. The period is marked as selected once the request has finished.
 */
export const setPriceGraphDetails =
  ({ timeFrame, routeId }: { timeFrame: GraphTimeFrames; routeId: string }): AppThunk =>
  async (dispatch, getState) => {
    const { priceGraphTimeFrame, ...dates } = getPriceGraphDates(timeFrame);
    dispatch(updatePriceGraph({ id: routeId, changes: dates }));
    await dispatch(getPlayerPriceGraphData({ routeId }));
    const { priceGraphStartDate, priceGraphEndDate } = getState().priceGraph.entities[routeId] ?? {};
    // Skipped if the user has chosen another period or date in the meantime.
    if (priceGraphStartDate === dates.priceGraphStartDate && priceGraphEndDate === dates.priceGraphEndDate)
      dispatch(updatePriceGraph({ id: routeId, changes: { priceGraphTimeFrame } }));
  };

/**
 * Refetches the prices of a graph that has been open for hours. A selected period is recalculated first, because it may
 * end on a different day by now.
 */
export const refreshPriceGraph =
  (routeId: string): AppThunk<unknown> =>
  (dispatch, getState) => {
    const { loading, priceGraphTimeFrame } = getState().priceGraph.entities[routeId] ?? { loading: true };
    if (loading) return undefined;
    if (priceGraphTimeFrame)
      dispatch(updatePriceGraph({ id: routeId, changes: getPriceGraphDates(priceGraphTimeFrame) }));
    return dispatch(getPlayerPriceGraphData({ routeId, silent: true }));
  };
