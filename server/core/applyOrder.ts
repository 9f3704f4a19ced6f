import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

type Value = number | string | null | undefined;

/** Whether a value is missing. This includes -1, which the API sends in place of missing numbers. */
const isMissing = (value: Value) => value === undefined || value === null || value === '' || value === -1;

const compare = (a: Value, b: Value) => {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return String(a) < String(b) ? -1 : Number(String(a) > String(b));
};

/**
 * Sorts a list in the order that a request specifies, such as "avg20,desc", "rank asc" or "floor_price_asc". `getters`
 * contains a function for each field that returns the value to sort by. Missing values come last in both directions.
 * Equal items are sorted by id, so that pages don't overlap.
 */
export const applyOrder = <Item>(
  list: readonly Item[],
  order: string,
  getters: Record<string, (item: Item) => Value>,
  getId: (item: Item) => string,
): Item[] => {
  const [, field = '', direction = ''] = /^(.+?)[ ,_](asc|desc)$/i.exec(order) ?? [];
  const getValue = Object.hasOwn(getters, field) ? getters[field] : undefined;
  if (!getValue)
    return refuse(
      BasicError.QueryParamInvalid,
      `"${order}" isn't a valid order. Fields: ${Object.keys(getters).join(', ')}`,
    );
  const factor = direction.toLowerCase() === 'desc' ? -1 : 1;
  const entries = list.map((item) => ({ item, value: getValue(item), id: getId(item) }));
  return entries
    .sort(
      (a, b) =>
        Number(isMissing(a.value)) - Number(isMissing(b.value)) ||
        (isMissing(a.value) ? 0 : factor * compare(a.value, b.value)) ||
        compare(a.id, b.id),
    )
    .map(({ item }) => item);
};
