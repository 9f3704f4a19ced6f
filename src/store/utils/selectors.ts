import { LocalThemes } from '@/constants/filters';
import type { RootState } from '@/store/store';
import { Themes } from '@/theme/themes';

export const selectTheme = (state: RootState) => state.utils.theme;
export const selectPriceInfo = (state: RootState) => state.utils.priceInfo;
export const selectSnackbarMessage = (state: RootState) => state.utils.snackbarMessage;
export const selectSnackbarForceDarkMode = (state: RootState) => state.utils.snackbarForceDarkMode;
export const selectUndoDeleteAllPriceAlertsRequestId = (state: RootState) =>
  state.utils.undoDeleteAllPriceAlertsRequestId;

/** The theme in force: the manager's choice, else the phone's; light where the phone says nothing. */
export const selectSafeTheme = (state: RootState, deviceScheme?: string | null): Themes => {
  const chosen = selectTheme(state);
  const scheme = chosen === LocalThemes.Device ? deviceScheme : chosen;
  return scheme === Themes.dark ? Themes.dark : Themes.light;
};
