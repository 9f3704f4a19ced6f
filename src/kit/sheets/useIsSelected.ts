import type { SelectedItems } from '@/i18n/listItems';
import { useAppSelector } from '@/store/store';

const sets = new WeakMap<readonly unknown[], ReadonlySet<unknown>>();
/** One set for all rows: more than a thousand clubs can be selected. */
const setOf = (values: readonly unknown[]) => {
  const set = sets.get(values) ?? new Set(values);
  sets.set(values, set);
  return set;
};

/** Whether the selector gives this value, or a list that holds it. "5" is not 5, and a record is only itself. */
export const useIsSelected = <Value>(value: Value, selector: SelectedItems<Value> | undefined, id: string) =>
  useAppSelector((state) => {
    if (!selector) return false;
    const selected = selector(state, id);
    return Array.isArray(selected) ? setOf(selected).has(value) : selected === value;
  });
