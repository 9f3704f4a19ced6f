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
  /** None while nothing was found out about what is typed. */
  searchPlayerResults: null as AutocompleteResultRecord[] | null,
  hasSearchFailed: false,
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
      state.hasSearchFailed = false;
      // Nobody found says nothing of another text.
      if (!payload || !state.searchPlayerResults?.length) state.searchPlayerResults = null;
    },
    cleanSearchPlayerToCreatePriceAlert: (state) => void Object.assign(state, NO_SEARCH),
  },
  extraReducers: (listen) => {
    listen
      .addCase(searchPlayerToCreatePriceAlert.pending, (state) => {
        state.hasSearchFailed = false;
      })
      .addCase(searchPlayerToCreatePriceAlert.fulfilled, (state, { payload: { results, text } }) => {
        const { searchPlayerForPriceAlertInput: typed } = state;
        const found = results.player ?? [];
        // The search may have been closed meanwhile.
        if (typed && (found.length || typed === text)) state.searchPlayerResults = found;
      })
      .addCase(searchPlayerToCreatePriceAlert.rejected, (state) => {
        state.hasSearchFailed = !!state.searchPlayerForPriceAlertInput;
        state.searchPlayerResults = null;
      });
  },
});

export const { setCreatePriceAlertParams, setSearchPlayerForPriceAlertInput, cleanSearchPlayerToCreatePriceAlert } =
  priceAlertFormSlice.actions;
