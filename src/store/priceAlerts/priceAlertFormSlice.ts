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

const EMPTY_PLAYER_SEARCH = {
  searchPlayerForPriceAlertInput: '',
  /** Results for an earlier text are kept until new ones arrive. `null` if there are none yet. */
  searchPlayerResults: null as AutocompleteResultRecord[] | null,
  hasSearchFailed: false,
};

/** The form for creating or editing a price alert, and the search for its player. */
export const priceAlertFormSlice = createSlice({
  name: 'priceAlertForm',
  initialState: { createPriceAlertParams: DEFAULT_CREATE_PRICE_ALERT_PARAMS, ...EMPTY_PLAYER_SEARCH },
  reducers: {
    setCreatePriceAlertParams: (state, { payload }: PayloadAction<Partial<CreatePriceAlertParamsRecord>>) => {
      Object.assign(state.createPriceAlertParams, payload);
    },
    setSearchPlayerForPriceAlertInput: (state, { payload }: PayloadAction<string>) => {
      state.searchPlayerForPriceAlertInput = payload;
      state.hasSearchFailed = false;
      // Empty results don't apply to a different search text.
      if (!payload || !state.searchPlayerResults?.length) state.searchPlayerResults = null;
    },
    cleanSearchPlayerToCreatePriceAlert: (state) => void Object.assign(state, EMPTY_PLAYER_SEARCH),
  },
  extraReducers: (builder) => {
    builder
      .addCase(searchPlayerToCreatePriceAlert.pending, (state) => {
        state.hasSearchFailed = false;
      })
      .addCase(searchPlayerToCreatePriceAlert.fulfilled, (state, { payload: { results, text } }) => {
        const { searchPlayerForPriceAlertInput: currentText } = state;
        const players = results.player ?? [];
        // The text is empty if it has been cleared in the meantime.
        if (currentText && (players.length || currentText === text)) state.searchPlayerResults = players;
      })
      .addCase(searchPlayerToCreatePriceAlert.rejected, (state) => {
        state.hasSearchFailed = !!state.searchPlayerForPriceAlertInput;
        state.searchPlayerResults = null;
      });
  },
});

export const { setCreatePriceAlertParams, setSearchPlayerForPriceAlertInput, cleanSearchPlayerToCreatePriceAlert } =
  priceAlertFormSlice.actions;
