import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { Themes } from '@/theme/themes';
import { useSafeTheme } from './useSafeTheme';

/** Overrides the current theme, for elements that look the same in both themes. */
export interface ThemeOptions {
  forceDark?: boolean;
  forceLight?: boolean;
}

export const useThemeColor = (colorRef: ColorRef, options?: ThemeOptions, alpha?: string): string => {
  const theme = useSafeTheme();
  const forcedTheme = (options?.forceDark && Themes.dark) || (options?.forceLight && Themes.light);
  return getColorFromTheme(colorRef, forcedTheme || theme, alpha);
};
