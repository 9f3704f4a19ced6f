import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { DEFAULT_GRAPH_TIME_FRAME } from '@/constants/playerPage';
import type { PriceGraphRecord } from '@/records/priceGraph';
import { entriesWith } from '@/utils/entriesWith';
import { getGraphDates } from '@/utils/graphPeriods';
import { getPlayerPriceGraphData } from './operationTypes';

const priceGraphAdapter = createEntityAdapter<PriceGraphRecord>();
const { updateOne } = priceGraphAdapter;

const LATEST = -1;

type NewGraph = Pick<PriceGraphRecord, 'id' | 'playerId' | 'playerName' | 'currency' | 'scarcity'>;

/** The price graphs of the player pages that are open, by the keys of their routes. */
export const priceGraphSlice = createSlice({
  name: 'priceGraph',
  initialState: priceGraphAdapter.getInitialState(),
  reducers: {
    /** Begins anew with the last month. */
    setPriceGraph: {
      reducer: (state, { payload }: PayloadAction<PriceGraphRecord>) => void priceGraphAdapter.setOne(state, payload),
      prepare: (graph: NewGraph) => ({
        payload: {
          ...graph,
          ...getGraphDates(DEFAULT_GRAPH_TIME_FRAME),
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
    /** Asks for nothing: after a change of what is asked for, ask for the data too. */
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
        changes: { priceGraphShowDirectOffers: value, priceGraphTooltipIndex: LATEST },
      });
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(getPlayerPriceGraphData.pending, (state, { meta }) => {
        if (meta.arg.quietly) return;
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
            priceGraphTooltipIndex: LATEST,
            floor: floor ?? 0,
            histories: entriesWith(histories, 'data'),
            priceGraphData: entriesWith(prices, 'id'),
          },
        });
      })
      .addCase(getPlayerPriceGraphData.rejected, (state, { meta }) => {
        if (meta.arg.quietly) return;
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
