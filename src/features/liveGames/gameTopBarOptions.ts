import type { StackNavigationOptions } from '@react-navigation/stack';
import { commonHeaderOptions } from '@/kit/commonHeaderOptions';

/** The title is empty at first because the screen sets it once the game is loaded. */
export const gameTopBarOptions: StackNavigationOptions = { ...commonHeaderOptions, title: '' };
