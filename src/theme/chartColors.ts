import type { ColorToken } from './themeColors';

// Line and area colors for the charts of each sport.
export const FOOTBALL_COLOR_REF = 'graphicChartsDefaultChart1' satisfies ColorToken;
export const FOOTBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart1' satisfies ColorToken;
export const BASKETBALL_COLOR_REF = 'graphicChartsDefaultChart2' satisfies ColorToken;
export const BASKETBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart2' satisfies ColorToken;
export const BASEBALL_COLOR_REF = 'graphicChartsDefaultChart3' satisfies ColorToken;
export const BASEBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart3' satisfies ColorToken;

/** Colors of cards from earlier seasons in price graphs. They are the same for all scarcities. */
export const CLASSIC_CARD_COLOR_REFS = {
  colorRef: 'graphicChartsDefaultChart3',
  transparentColorRef: 'graphicChartsDefaultTransparentChart3',
} as const satisfies Record<string, ColorToken>;

export const GRAPH_AXIS_COLOR_REF = 'outlineVariant' satisfies ColorToken;
export const GRAPH_TICK_COLOR_REF = 'onSurfaceVariant' satisfies ColorToken;
export const GRAPH_POINT_BORDER_COLOR_REF = 'surfaceContainer' satisfies ColorToken;
