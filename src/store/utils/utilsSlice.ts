import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LocalThemes } from '@/constants/filters';
import type { PriceInfo } from '@/records/prices';
import { createSetter } from '@/store/createSetter';

const initialState = {
  theme: LocalThemes.Device as LocalThemes,
  /** Whether the data stored by the last run has been restored. */
  storeHydrated: false,
  splashScreenDismissed: false,
  /** Exchange rates, or `null` until they have loaded. Prices are shown in ETH until then. */
  priceInfo: null as PriceInfo | null,
  priceInfoLastUpdateTime: '',

  // Shown once by the snackbar, which then clears it.
  snackbarMessage: '',
  snackbarForceDarkMode: false,
  /** Id with which the snackbar's undo button restores deleted price alerts. If empty, the snackbar has no button. */
  undoDeleteAllPriceAlertsRequestId: '',
};

const setField = createSetter<typeof initialState>();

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
