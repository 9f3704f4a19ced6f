import type { StackNavigationOptions } from '@react-navigation/stack';
import { commonHeaderOptions } from '@/kit/commonHeaderOptions';

/** The game gives its title once it is known. */
export const gameTopBarOptions: StackNavigationOptions = { ...commonHeaderOptions, title: '' };
