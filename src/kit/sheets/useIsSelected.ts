import type { SelectedItemsSelector } from '@/i18n/listItems';
import { useAppSelector } from '@/store/store';

const valueSetsByList = new WeakMap<readonly unknown[], ReadonlySet<unknown>>();
/**
 * Returns the selected values as a set that all rows share, so that a row doesn't have to search a list of more than a
 * thousand clubs.
 */
const getSharedValueSet = (values: readonly unknown[]) => {
  const set = valueSetsByList.get(values) ?? new Set(values);
  valueSetsByList.set(values, set);
  return set;
};

/**
 * Whether `selector` returns this value, or a list that contains it. Values are compared strictly, and objects by
 * reference.
 */
export const useIsSelected = <Value>(value: Value, selector: SelectedItemsSelector<Value> | undefined, id: string) =>
  useAppSelector((state) => {
    if (!selector) return false;
    const selected = selector(state, id);
    return Array.isArray(selected) ? getSharedValueSet(selected).has(value) : selected === value;
  });
