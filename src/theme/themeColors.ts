import { Themes } from './themes';

/** The colours of each theme by what they are for. */
export const themeColors = {
  [Themes.dark]: {
    error: '#FF6868',
    onPrimary: '#321101',
    onSurface: '#E6E6E6',
    onSurfaceVariant: '#CCCCCC',
    primary: '#FB7637',
    surface: '#141414',
    surfaceContainer: '#1F1F1F',
  },
  [Themes.light]: {
    error: '#CC0000',
    onPrimary: '#FFFFFF',
    onSurface: '#14151F',
    onSurfaceVariant: '#494C6F',
    primary: '#F55205',
    surface: '#F4F4FA',
    surfaceContainer: '#FFFFFF',
  },
} as const;

export type ColorToken = keyof (typeof themeColors)[typeof Themes.light];
export type ColorRef = ColorToken | 'transparent';

/** `alpha`: two hexadecimal digits that follow the colour. */
export const getColorFromTheme = (colorRef: ColorRef, theme: Themes, alpha = ''): string =>
  colorRef === 'transparent' ? colorRef : themeColors[theme][colorRef] + alpha;
