import { MAX_AGE_SELECTABLE, MAX_AGE_TO_FILTER_ON } from '@/constants/filters';

/** The choices of a filter after one of its entries was pressed. */
export const getNewValuesOnPressItem = <Value>(values: readonly Value[], pressed: Value): Value[] =>
  values.includes(pressed) ? values.filter((value) => value !== pressed) : [...values, pressed];

/** The same for a list that begins with "all": choosing a value drops "all", and removing the last one brings it back. */
export const getNewValuesForListWithAll = (values: readonly string[], pressed: string): string[] => {
  const rest = getNewValuesOnPressItem(values, pressed).filter((value) => value !== 'all');
  return pressed === 'all' || !rest.length ? ['all'] : rest;
};

/** The choice of a filter that takes one value or all: pressing the chosen value goes back to all. */
export const getNewValueForSingleChoiceListWithAll = (value: string, pressed: string): string =>
  value === pressed ? 'all' : pressed;

/** The age range to send: the highest age that can be chosen stands for every age above it. */
export const getMaxAgeRange = ([min, max]: readonly [number, number]): [number, number] => [
  min,
  max === MAX_AGE_SELECTABLE ? MAX_AGE_TO_FILTER_ON : max,
];
