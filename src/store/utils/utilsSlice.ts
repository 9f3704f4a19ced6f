import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LocalThemes } from '@/constants/filters';
import type { PriceInfo } from '@/records/prices';
import { setterOf } from '@/store/setterOf';

const initialState = {
  theme: LocalThemes.Device as LocalThemes,
  /** What the last run had left on the device is in the store. */
  storeHydrated: false,
  splashScreenDismissed: false,
  /** None before the first answer: prices then stay in ETH. */
  priceInfo: null as PriceInfo | null,
  priceInfoLastUpdateTime: '',

  // A message is handed over once: the snackbar shows it and clears it.
  snackbarMessage: '',
  snackbarForceDarkMode: false,
  /** What the message's button undoes; none without it. */
  undoDeleteAllPriceAlertsRequestId: '',
};

const set = setterOf<typeof initialState>();

export const utilsSlice = createSlice({
  name: 'utils',
  initialState,
  reducers: {
    setTheme: set('theme'),
    storeHydrationCompleted: (state) => {
      state.storeHydrated = true;
    },
    setSplashScreenDismissed: set('splashScreenDismissed'),
    setPriceInfo: set('priceInfo'),
    setPriceInfoLastUpdateTime: set('priceInfoLastUpdateTime'),
    setSnackbar: (state, { payload }: PayloadAction<{ message: string; forceDark: boolean }>) => {
      state.snackbarMessage = payload.message;
      state.snackbarForceDarkMode = payload.forceDark;
    },
    setUndoDeleteAllPriceAlertsRequestId: set('undoDeleteAllPriceAlertsRequestId'),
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
