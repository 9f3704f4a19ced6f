import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LocalThemes } from '@/constants/filters';
import type { EthExchangeRates } from '@/records/prices';
import { createFieldSetter } from '@/store/createFieldSetter';

const initialState = {
  theme: LocalThemes.Device as LocalThemes,
  /** Whether the data stored by the last run has been restored. */
  storeHydrated: false,
  splashScreenDismissed: false,
  /** Exchange rates, or `null` until they have loaded. Prices are shown in their original currency until then. */
  priceInfo: null as EthExchangeRates | null,
  priceInfoLastUpdateTime: '',

  // The message that the snackbar shows once and then clears.
  snackbarMessage: '',
  snackbarForceDarkMode: false,
  /** Id that the snackbar's undo button sends to restore deleted price alerts. If empty, the message has no button. */
  undoDeleteAllPriceAlertsRequestId: '',
};

const setField = createFieldSetter<typeof initialState>();

export const utilsSlice = createSlice({
  name: 'utils',
  initialState,
  reducers: {
    setTheme: setField('theme'),
    storeHydrationCompleted: (state) => {
      state.storeHydrated = true;
    },
    setSplashScreenDismissed: setField('splashScreenDismissed'),
    setPriceInfo: setField('priceInfo'),
    setPriceInfoLastUpdateTime: setField('priceInfoLastUpdateTime'),
    setSnackbar: (state, { payload }: PayloadAction<{ message: string; forceDark: boolean }>) => {
      state.snackbarMessage = payload.message;
      state.snackbarForceDarkMode = payload.forceDark;
    },
    setUndoDeleteAllPriceAlertsRequestId: setField('undoDeleteAllPriceAlertsRequestId'),
  },
});

export const {
  setTheme,
  storeHydrationCompleted,
  setSplashScreenDismissed,
  setPriceInfo,
  setPriceInfoLastUpdateTime,
  setSnackbar,
  setUndoDeleteAllPriceAlertsRequestId,
} = utilsSlice.actions;
