import { LocalThemes } from '@/constants/filters';
import type { RootState } from '@/store/store';
import { Themes } from '@/theme/themes';

export const selectTheme = (state: RootState) => state.utils.theme;
export const selectStoreHydrated = (state: RootState) => state.utils.storeHydrated;
export const selectPriceInfo = (state: RootState) => state.utils.priceInfo;
export const selectSnackbarMessage = (state: RootState) => state.utils.snackbarMessage;
export const selectSnackbarForceDarkMode = (state: RootState) => state.utils.snackbarForceDarkMode;
export const selectUndoDeleteAllPriceAlertsRequestId = (state: RootState) =>
  state.utils.undoDeleteAllPriceAlertsRequestId;
export const selectRefreshTimestamp = (state: RootState) => state.utils.refreshTimestamp;
export const selectTeamStatsLastUpdateTime = (state: RootState) => state.utils.teamStatsLastUpdateTime;
export const selectTeamStatsLastUpdateTimeForGameweek = (state: RootState, gameweekId: string): string | undefined =>
  state.utils.teamStatsLastUpdateTime[gameweekId];
export const selectCardModalCardId = (state: RootState) => state.utils.cardModalCardId;
export const selectCardModalOfferId = (state: RootState) => state.utils.cardModalOfferId;
export const selectCardModalParentModal = (state: RootState) => state.utils.cardModalParentModal;
export const selectStatsModalLineupId = (state: RootState) => state.utils.statsModalLineupId;
export const selectStatsModalUserSlug = (state: RootState) => state.utils.statsModalUserSlug;
export const selectDynamicBottomSheetIndexDisplayed = (state: RootState) =>
  state.utils.dynamicBottomSheetIndexDisplayed;
export const selectDynamicBottomSheetListIndexDisplayed = (state: RootState) =>
  state.utils.dynamicBottomSheetListIndexDisplayed;
export const selectDynamicBottomSheetSearchInput = (state: RootState) => state.utils.dynamicBottomSheetSearchInput;

/** The theme in force: the manager's choice, else the phone's; light where the phone says nothing. */
export const selectSafeTheme = (state: RootState, deviceScheme?: string | null): Themes => {
  const chosen = selectTheme(state);
  const scheme = chosen === LocalThemes.Device ? deviceScheme : chosen;
  return scheme === Themes.dark ? Themes.dark : Themes.light;
};
