import type { CARD_ICONS } from './cardIcons';
import type { ICON_PATHS } from './iconPaths';
import type { PAINTED_ICONS } from './paintedIcons';

export type PathIconName = keyof typeof ICON_PATHS;
export type CardIconName = keyof typeof CARD_ICONS;
export type PaintedIconName = keyof typeof PAINTED_ICONS;
export type IconName = PathIconName | CardIconName | PaintedIconName;
