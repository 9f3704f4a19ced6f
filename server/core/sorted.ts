import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

type Value = number | string | null | undefined;

/** Figures that are missing come as -1. */
const isMissing = (value: Value) => value === undefined || value === null || value === '' || value === -1;

const compare = (a: Value, b: Value) => {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return String(a) < String(b) ? -1 : Number(String(a) > String(b));
};

/**
 * A list in the order that a request names: "avg20,desc", "rank asc" or "floor_price_asc". `values` says what each name
 * stands for. Missing values come last either way, and equal ones go by id, so that pages don't overlap.
 */
export const sorted = <Item>(
  list: readonly Item[],
  order: string,
  values: Record<string, (item: Item) => Value>,
  idOf: (item: Item) => string,
): Item[] => {
  const [, name = '', direction = ''] = /^(.+?)[ ,_](asc|desc)$/i.exec(order) ?? [];
  const valueOf = Object.hasOwn(values, name) ? values[name] : undefined;
  if (!valueOf)
    return refuse(BasicError.QueryParamInvalid, `"${order}" is no order: ${Object.keys(values).join(', ')}`);
  const sign = direction.toLowerCase() === 'desc' ? -1 : 1;
  const keyed = list.map((item) => ({ item, value: valueOf(item), id: idOf(item) }));
  return keyed
    .sort(
      (a, b) =>
        Number(isMissing(a.value)) - Number(isMissing(b.value)) ||
        (isMissing(a.value) ? 0 : sign * compare(a.value, b.value)) ||
        compare(a.id, b.id),
    )
    .map(({ item }) => item);
};
