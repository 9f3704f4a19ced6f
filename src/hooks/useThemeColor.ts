import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { Themes } from '@/theme/themes';
import { useSafeTheme } from './useSafeTheme';

/** For what keeps one look in both themes. */
export interface ThemeOptions {
  forceDark?: boolean;
  forceLight?: boolean;
}

export const useThemeColor = (colorRef: ColorRef, options?: ThemeOptions, alpha?: string): string => {
  const theme = useSafeTheme();
  const forced = (options?.forceDark && Themes.dark) || (options?.forceLight && Themes.light);
  return getColorFromTheme(colorRef, forced || theme, alpha);
};
