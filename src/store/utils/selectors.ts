import { LocalThemes } from '@/constants/filters';
import type { RootState } from '@/store/store';
import { Themes } from '@/theme/themes';

export const selectTheme = (state: RootState) => state.utils.theme;
export const selectPriceInfo = (state: RootState) => state.utils.priceInfo;
export const selectSnackbarMessage = (state: RootState) => state.utils.snackbarMessage;
export const selectSnackbarForceDarkMode = (state: RootState) => state.utils.snackbarForceDarkMode;
export const selectUndoDeleteAllPriceAlertsRequestId = (state: RootState) =>
  state.utils.undoDeleteAllPriceAlertsRequestId;

/** The theme that the user has chosen, or the device's theme. Light if the device doesn't report one. */
export const selectSafeTheme = (state: RootState, deviceColorScheme?: string | null): Themes => {
  const chosenTheme = selectTheme(state);
  const colorScheme = chosenTheme === LocalThemes.Device ? deviceColorScheme : chosenTheme;
  return colorScheme === Themes.dark ? Themes.dark : Themes.light;
};
