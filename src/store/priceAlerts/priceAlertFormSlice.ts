import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { CreatePriceAlertParamsRecord } from '@/records/priceAlerts';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { searchPlayerToCreatePriceAlert } from './operationTypes';

export const DEFAULT_CREATE_PRICE_ALERT_PARAMS: CreatePriceAlertParamsRecord = {
  type: PriceAlertTypes.Offer,
  scarcity: TradableUppercaseScarcities.Limited,
  cardEditions: [],
  seasons: [],
  priceFilters: [],
  acceptedCurrency: PurchaseOptions.All,
  durationsBeforeEnd: [],
};

const NO_SEARCH = {
  searchPlayerForPriceAlertInput: '',
  searchPlayerLoading: false,
  searchPlayerResults: [] as AutocompleteResultRecord[],
};

/** The form in which an alert is made or changed, and the search for a player to watch. */
export const priceAlertFormSlice = createSlice({
  name: 'priceAlertForm',
  initialState: { createPriceAlertParams: DEFAULT_CREATE_PRICE_ALERT_PARAMS, ...NO_SEARCH },
  reducers: {
    setCreatePriceAlertParams: (state, { payload }: PayloadAction<Partial<CreatePriceAlertParamsRecord>>) => {
      Object.assign(state.createPriceAlertParams, payload);
    },
    setSearchPlayerForPriceAlertInput: (state, { payload }: PayloadAction<string>) => {
      state.searchPlayerForPriceAlertInput = payload;
    },
    cleanSearchPlayerToCreatePriceAlert: (state) => void Object.assign(state, NO_SEARCH),
  },
  extraReducers: (listen) => {
    listen
      .addCase(searchPlayerToCreatePriceAlert.pending, (state) => {
        state.searchPlayerLoading = true;
      })
      .addCase(searchPlayerToCreatePriceAlert.fulfilled, (state, { payload }) => {
        state.searchPlayerLoading = false;
        // The search may have been closed meanwhile.
        state.searchPlayerResults = (state.searchPlayerForPriceAlertInput && payload.results.player) || [];
      })
      .addCase(searchPlayerToCreatePriceAlert.rejected, (state) => {
        state.searchPlayerLoading = false;
        state.searchPlayerResults = [];
      });
  },
});

export const { setCreatePriceAlertParams, setSearchPlayerForPriceAlertInput, cleanSearchPlayerToCreatePriceAlert } =
  priceAlertFormSlice.actions;
