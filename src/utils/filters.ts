import { MAX_AGE_SELECTABLE, MAX_AGE_TO_FILTER_ON } from '@/constants/filters';

/** The choices of a filter after one of its entries was pressed. */
export const getNewValuesOnPressItem = <Value>(values: readonly Value[], pressed: Value): Value[] =>
  values.includes(pressed) ? values.filter((value) => value !== pressed) : [...values, pressed];

/** The age range to send: the highest age that can be chosen stands for every age above it. */
export const getMaxAgeRange = ([min, max]: readonly [number, number]): [number, number] => [
  min,
  max === MAX_AGE_SELECTABLE ? MAX_AGE_TO_FILTER_ON : max,
];
