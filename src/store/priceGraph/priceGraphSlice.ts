import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { DEFAULT_GRAPH_TIME_FRAME } from '@/constants/playerPage';
import type { PriceGraphRecord } from '@/records/priceGraph';
import { getPriceGraphDates } from '@/utils/graphPeriods';
import { withFields } from '@/utils/withFields';
import { getPlayerPriceGraphData } from './operationTypes';

const priceGraphAdapter = createEntityAdapter<PriceGraphRecord>();
const { updateOne } = priceGraphAdapter;

const LATEST_TRANSACTION_INDEX = -1;

type NewGraph = Pick<PriceGraphRecord, 'id' | 'playerId' | 'playerName' | 'currency' | 'scarcity'>;

/** Price graphs of the open player pages, by route key. */
export const priceGraphSlice = createSlice({
  name: 'priceGraph',
  initialState: priceGraphAdapter.getInitialState(),
  reducers: {
    /** Sets up a page's graph, with the last month as its initial period. */
    setPriceGraph: {
      reducer: (state, { payload }: PayloadAction<PriceGraphRecord>) => void priceGraphAdapter.setOne(state, payload),
      prepare: (graph: NewGraph) => ({
        payload: {
          ...graph,
          ...getPriceGraphDates(DEFAULT_GRAPH_TIME_FRAME),
          cardSeasonType: CardSeasonTypes.All,
          seasons: [],
          positions: [],
          priceGraphShowDirectOffers: true,
          priceGraphShowExpiredListings: false,
          loading: true,
          hasFailed: false,
          floor: 0,
          histories: [],
          priceGraphData: [],
        },
      }),
    },
    /** Changes a graph without fetching its prices. Callers that change a filter have to refetch them. */
    updatePriceGraph: priceGraphAdapter.updateOne,
    removePriceGraph: priceGraphAdapter.removeOne,
    setPriceGraphTooltipIndex: (state, { payload: { id, index } }: PayloadAction<{ id: string; index: number }>) => {
      updateOne(state, { id, changes: { priceGraphTooltipIndex: index } });
    },
    updatePriceGraphShowDirectOffers: (
      state,
      { payload: { routeId, value } }: PayloadAction<{ routeId: string; value: boolean }>,
    ) => {
      updateOne(state, {
        id: routeId,
        changes: { priceGraphShowDirectOffers: value, priceGraphTooltipIndex: LATEST_TRANSACTION_INDEX },
      });
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getPlayerPriceGraphData.pending, (state, { meta }) => {
        if (meta.arg.silent) return;
        const changes = { loading: true, hasFailed: false, priceGraphTooltipIndex: undefined, priceGraphData: [] };
        updateOne(state, { id: meta.arg.routeId, changes });
      })
      .addCase(getPlayerPriceGraphData.fulfilled, (state, { payload: { routeId, priceGraphData } }) => {
        const { floor, histories, prices } = priceGraphData;
        updateOne(state, {
          id: routeId,
          changes: {
            loading: false,
            hasFailed: false,
            priceGraphTooltipIndex: LATEST_TRANSACTION_INDEX,
            floor: floor ?? 0,
            histories: withFields(histories, 'data'),
            priceGraphData: withFields(prices, 'id'),
          },
        });
      })
      .addCase(getPlayerPriceGraphData.rejected, (state, { meta }) => {
        if (meta.arg.silent) return;
        updateOne(state, { id: meta.arg.routeId, changes: { loading: false, hasFailed: true } });
      });
  },
});

export const {
  setPriceGraph,
  updatePriceGraph,
  removePriceGraph,
  setPriceGraphTooltipIndex,
  updatePriceGraphShowDirectOffers,
} = priceGraphSlice.actions;
