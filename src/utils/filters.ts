import { MAX_AGE_SELECTABLE, MAX_AGE_TO_FILTER_ON } from '@/constants/filters';

/** Returns a filter's selected values after the user has tapped one. */
export const getNewValuesOnPressItem = <Value>(values: readonly Value[], pressedValue: Value): Value[] =>
  values.includes(pressedValue) ? values.filter((value) => value !== pressedValue) : [...values, pressedValue];

/**
 * Like `getNewValuesOnPressItem`, for lists with an "all" option. Selecting a value deselects "all", and deselecting
 * the last value selects "all" again.
 */
export const getNewValuesForListWithAll = (values: readonly string[], pressedValue: string): string[] => {
  const newValues = getNewValuesOnPressItem(values, pressedValue).filter((value) => value !== 'all');
  return pressedValue === 'all' || !newValues.length ? ['all'] : newValues;
};

/** Returns the new value of a filter that takes one value or "all". Tapping the selected value selects "all". */
export const getNewValueForSingleChoiceListWithAll = (value: string, pressedValue: string): string =>
  value === pressedValue ? 'all' : pressedValue;

/** Returns the age range to send to the server. The highest selectable age includes all older players. */
export const getMaxAgeRange = ([min, max]: readonly [number, number]): [number, number] => [
  min,
  max === MAX_AGE_SELECTABLE ? MAX_AGE_TO_FILTER_ON : max,
];
