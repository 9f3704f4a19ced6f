import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LocalThemes } from '@/constants/filters';
import type { PriceInfo } from '@/records/prices';
import { fetchTeamsStats } from '@/store/lineupBuilder/operationTypes';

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
  undoDeleteAllPriceAlertsRequestId: '',

  /** When the football landing page was last pulled down. */
  refreshTimestamp: '',
  /** When the odds and team statistics of a gameweek last came, by gameweek id. */
  teamStatsLastUpdateTime: {} as Record<string, string>,

  // What the card sheet and the player statistics show, set by the screen that opens them.
  cardModalCardId: '',
  cardModalOfferId: '',
  cardModalParentModal: '',
  statsModalLineupId: '',
  statsModalUserSlug: '',

  // The one filter sheet that can be open.
  dynamicBottomSheetIndexDisplayed: 0,
  dynamicBottomSheetListIndexDisplayed: 0,
  dynamicBottomSheetSearchInput: '',
};
export type UtilsState = typeof initialState;

/** An action that sets the field of the same name. */
const set =
  <Field extends keyof UtilsState>(field: Field) =>
  (state: UtilsState, { payload }: PayloadAction<UtilsState[Field]>) => {
    state[field] = payload;
  };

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
    setRefreshTimestamp: set('refreshTimestamp'),
    setCardModalCardId: set('cardModalCardId'),
    setCardModalOfferId: set('cardModalOfferId'),
    setCardModalParentModal: set('cardModalParentModal'),
    resetCardModal: (state) => {
      Object.assign(state, { cardModalCardId: '', cardModalOfferId: '', cardModalParentModal: '' });
    },
    setStatsModalLineupId: set('statsModalLineupId'),
    setStatsModalUserSlug: set('statsModalUserSlug'),
    resetStatsModal: (state) => {
      Object.assign(state, { statsModalLineupId: '', statsModalUserSlug: '' });
    },
    setDynamicBottomSheetIndexDisplayed: set('dynamicBottomSheetIndexDisplayed'),
    setDynamicBottomSheetListIndexDisplayed: set('dynamicBottomSheetListIndexDisplayed'),
    setDynamicBottomSheetSearchInput: set('dynamicBottomSheetSearchInput'),
  },
  extraReducers: (listen) => {
    listen.addCase(fetchTeamsStats.fulfilled, (state, { payload }) => {
      state.teamStatsLastUpdateTime[payload.gameweekId] = payload.timestamp;
    });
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
  setRefreshTimestamp,
  setCardModalCardId,
  setCardModalOfferId,
  setCardModalParentModal,
  resetCardModal,
  setStatsModalLineupId,
  setStatsModalUserSlug,
  resetStatsModal,
  setDynamicBottomSheetIndexDisplayed,
  setDynamicBottomSheetListIndexDisplayed,
  setDynamicBottomSheetSearchInput,
} = utilsSlice.actions;
