import type { IconName } from './iconNames';

/** Those of the first three places. */
export const MEDALS: Partial<Record<number, IconName>> = { 1: 'FirstPlace', 2: 'SecondPlace', 3: 'ThirdPlace' };
