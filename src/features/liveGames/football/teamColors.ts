import type { ColorRef } from '@/theme/themeColors';

// Both teams, wherever a game is drawn in figures.
export const HOME_COLOR: ColorRef = 'tertiaryFixed';
export const AWAY_COLOR: ColorRef = 'secondaryFixed';
