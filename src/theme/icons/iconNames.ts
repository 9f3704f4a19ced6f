import type { CARD_ICONS } from './cardIcons';
import type { ICON_PATHS } from './iconPaths';
import type { MULTICOLOR_ICONS } from './multicolorIcons';

export type PathIconName = keyof typeof ICON_PATHS;
export type CardIconName = keyof typeof CARD_ICONS;
export type MulticolorIconName = keyof typeof MULTICOLOR_ICONS;
export type IconName = PathIconName | CardIconName | MulticolorIconName;
