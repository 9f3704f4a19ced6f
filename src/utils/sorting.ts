/** Compares texts by character code, so that the order is the same in all languages. */
export const compareTexts = (a = '', b = '') => (a < b ? -1 : Number(a > b));

/** Reused because creating a collator is slow. */
const collator = new Intl.Collator();

type SortKey = string | number | null | undefined;

const isValidKey = (key: SortKey): key is string | number => key != null && !Number.isNaN(key);
const compareKeys = (a: string | number, b: string | number) =>
  typeof a === 'number' && typeof b === 'number' ? a - b : collator.compare(String(a), String(b));

/**
 * Returns a sorted copy. `getKey` is called once per row. Rows with equal keys keep their order, and rows without a key
 * come last in either direction.
 */
export const sortBy = <Row>(rows: readonly Row[], getKey: (row: Row) => SortKey, isDescending = false): Row[] =>
  rows
    .map((row) => ({ row, key: getKey(row) }))
    .sort((a, b) => {
      if (!isValidKey(a.key) || !isValidKey(b.key)) return Number(isValidKey(b.key)) - Number(isValidKey(a.key));
      return isDescending ? compareKeys(b.key, a.key) : compareKeys(a.key, b.key);
    })
    .map(({ row }) => row);
