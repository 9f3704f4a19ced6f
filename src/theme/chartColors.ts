import type { ColorToken } from './themeColors';

// Each sport's series in a chart, as a line and as the area under it.
export const FOOTBALL_COLOR_REF = 'graphicChartsDefaultChart1' satisfies ColorToken;
export const FOOTBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart1' satisfies ColorToken;
export const BASKETBALL_COLOR_REF = 'graphicChartsDefaultChart2' satisfies ColorToken;
export const BASKETBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart2' satisfies ColorToken;
export const BASEBALL_COLOR_REF = 'graphicChartsDefaultChart3' satisfies ColorToken;
export const BASEBALL_TRANSPARENT_COLOR_REF = 'graphicChartsDefaultTransparentChart3' satisfies ColorToken;

/** In a price graph cards of earlier seasons have one colour, whatever their scarcity. */
export const CLASSIC_COLOR_REFS = {
  colorRef: 'graphicChartsDefaultChart3',
  transparentColorRef: 'graphicChartsDefaultTransparentChart3',
} as const satisfies Record<string, ColorToken>;

export const GRAPH_AXIS_COLOR_REF = 'outlineVariant' satisfies ColorToken;
export const GRAPH_TICK_COLOR_REF = 'onSurfaceVariant' satisfies ColorToken;
export const GRAPH_POINT_BORDER_COLOR_REF = 'surfaceContainer' satisfies ColorToken;
