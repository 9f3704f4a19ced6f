import type { StackNavigationOptions } from '@react-navigation/stack';
import { commonHeaderOptions } from '@/kit/commonHeaderOptions';

/** Header options for a game's screen, which sets the title once the game is loaded. */
export const gameTopBarOptions: StackNavigationOptions = { ...commonHeaderOptions, title: '' };
