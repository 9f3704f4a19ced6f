/** By the letters' codes, the same in every language. */
export const compareTexts = (a = '', b = '') => (a < b ? -1 : Number(a > b));

/** Made once: making one takes longer than a hundred comparisons. */
const letters = new Intl.Collator();

type Key = string | number | null | undefined;

const isKnown = (key: Key): key is string | number => key != null && !Number.isNaN(key);
const compare = (a: string | number, b: string | number) =>
  typeof a === 'number' && typeof b === 'number' ? a - b : letters.compare(String(a), String(b));

/**
 * A sorted copy. Each key is worked out once. Equal ones keep their order, so that no list moves by itself, and what has
 * none comes last in either direction.
 */
export const sortedBy = <Row>(rows: readonly Row[], keyOf: (row: Row) => Key, isDescending = false): Row[] =>
  rows
    .map((row) => ({ row, key: keyOf(row) }))
    .sort((a, b) => {
      if (!isKnown(a.key) || !isKnown(b.key)) return Number(isKnown(b.key)) - Number(isKnown(a.key));
      return isDescending ? compare(b.key, a.key) : compare(a.key, b.key);
    })
    .map(({ row }) => row);
