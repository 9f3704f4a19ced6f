import type { IconName } from './iconNames';

export const MEDAL_ICONS: Partial<Record<number, IconName>> = { 1: 'FirstPlace', 2: 'SecondPlace', 3: 'ThirdPlace' };
