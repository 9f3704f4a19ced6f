import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

type SortValue = number | string | null | undefined;

/** Whether a value is missing. This includes -1, which the API sends in place of missing numbers. */
const isMissing = (value: SortValue) => value === undefined || value === null || value === '' || value === -1;

const compareSortValues = (a: SortValue, b: SortValue) => {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return String(a) < String(b) ? -1 : Number(String(a) > String(b));
};

/**
 * Sorts a list in the order that a request specifies, such as "avg20,desc", "rank asc" or "floor_price_asc". `getters`
 * contains a function for each field that returns the value to sort by. Missing values come last in both directions.
 * Equal items are sorted by id, so that pages don't overlap.
 */
export const applySortOrder = <Item>(
  list: readonly Item[],
  order: string,
  getters: Record<string, (item: Item) => SortValue>,
  getId: (item: Item) => string,
): Item[] => {
  const [, field = '', direction = ''] = /^(.+?)[ ,_](asc|desc)$/i.exec(order) ?? [];
  const getValue = Object.hasOwn(getters, field) ? getters[field] : undefined;
  if (!getValue)
    return refuse(
      BasicError.QueryParamInvalid,
      `Invalid sort order "${order}". Use "asc" or "desc" after one of these fields: ${Object.keys(getters).join(', ')}`,
    );
  const factor = direction.toLowerCase() === 'desc' ? -1 : 1;
  const entries = list.map((item) => ({ item, value: getValue(item), id: getId(item) }));
  return entries
    .sort(
      (a, b) =>
        Number(isMissing(a.value)) - Number(isMissing(b.value)) ||
        (isMissing(a.value) ? 0 : factor * compareSortValues(a.value, b.value)) ||
        compareSortValues(a.id, b.id),
    )
    .map(({ item }) => item);
};
