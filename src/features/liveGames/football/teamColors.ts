import type { ColorRef } from '@/theme/themeColors';

// Colors of both teams in a game's charts.
export const HOME_COLOR: ColorRef = 'tertiaryFixed';
export const AWAY_COLOR: ColorRef = 'secondaryFixed';
