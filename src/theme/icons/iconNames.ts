import type { CARD_ICONS } from './cardIcons';
import type { ICON_PATHS } from './iconPaths';
import type { PAINTED_ICONS } from './paintedIcons';

export type PathName = keyof typeof ICON_PATHS;
export type CardName = keyof typeof CARD_ICONS;
export type PaintedName = keyof typeof PAINTED_ICONS;
/** What an icon is passed by. */
export type IconName = PathName | CardName | PaintedName;
