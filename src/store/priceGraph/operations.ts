import { POST_PLAYER_PRICE_GRAPH_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import type { GraphTimeFrames } from '@/constants/playerPage';
import type { PriceGraphAnswer, PriceGraphRecord } from '@/records/priceGraph';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getGraphDates } from '@/utils/graphPeriods';
import { capitalize } from '@/utils/texts';
import * as types from './operationTypes';
import { updatePriceGraph } from './priceGraphSlice';

const getBody = (graph: PriceGraphRecord, vexaloSlug: string) => ({
  currency: graph.currency,
  end_date: graph.priceGraphEndDate,
  expired: graph.priceGraphShowExpiredListings,
  player_id: graph.playerId,
  scarcity: capitalize(graph.scarcity), // "Super rare"
  vexalo_slug: vexaloSlug,
  start_date: graph.priceGraphStartDate,
  seasonality_filter: graph.cardSeasonType,
  seasons: graph.seasons.filter((season) => season !== 'all').map(Number),
  split_graphs: true,
  positions: graph.positions,
});

/** Loads what the filters of a page's graph ask for. */
export const getPlayerPriceGraphData = operation(
  types.getPlayerPriceGraphData,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const graph = getState().priceGraph.entities[routeId];
    if (!graph?.playerId) {
      console.error('[getPlayerPriceGraphData] missing data, cannot fetch price graph data');
      return rejectWithValue('No player');
    }
    const body = getBody(graph, selectVexaloSlug(getState()));
    const endpoint = POST_PLAYER_PRICE_GRAPH_ENDPOINT;
    const result = await QBApi<PriceGraphAnswer>({ endpoint, method: RestMethods.Post, body });
    if (hasError(result)) return rejectWithValue(String(result.error));
    const priceGraphData = recordOf(result);
    return priceGraphData ? { routeId, priceGraphData } : rejectWithValue('No prices');
  },
  { question: ({ routeId }) => `priceGraph ${routeId}` },
);

/**
 * Shows another period. Its dates hold from now on, also for a filter that is changed before the prices are there; it
 * counts as chosen once they have come, or failed.
 */
export const setPriceGraphDetails =
  ({ timeFrame, routeId }: { timeFrame: GraphTimeFrames; routeId: string }): PlainOperation =>
  async (dispatch, getState) => {
    const { priceGraphTimeFrame, ...dates } = getGraphDates(timeFrame);
    dispatch(updatePriceGraph({ id: routeId, changes: dates }));
    await dispatch(getPlayerPriceGraphData({ routeId }));
    const { priceGraphStartDate, priceGraphEndDate } = getState().priceGraph.entities[routeId] ?? {};
    // Unless another period or a date was chosen meanwhile.
    if (priceGraphStartDate === dates.priceGraphStartDate && priceGraphEndDate === dates.priceGraphEndDate)
      dispatch(updatePriceGraph({ id: routeId, changes: { priceGraphTimeFrame } }));
  };

/** Some hours later: its period ends on another day by now. */
export const refreshPriceGraph =
  (routeId: string): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { loading, priceGraphTimeFrame } = getState().priceGraph.entities[routeId] ?? { loading: true };
    if (loading) return undefined;
    if (priceGraphTimeFrame) dispatch(updatePriceGraph({ id: routeId, changes: getGraphDates(priceGraphTimeFrame) }));
    return dispatch(getPlayerPriceGraphData({ routeId, quietly: true }));
  };
