export const DEFAULT_ICON_WIDTH = 24;
export const SMALL_ICON_WIDTH = 16;
