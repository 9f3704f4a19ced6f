/** At which index the page begins that has this row in its middle: whatever is seen around the row comes anew with it. */
export const getPageAround = (index: number, size: number) => Math.max(0, index - Math.floor(size / 2));

/**
 * A list in which one page has come anew: `size` rows from `start` on. The rows above and below keep their places. Who has
 * come into the page from there is left out there, and one who has left the page stands in for him.
 */
export const withNewerRows = <Row>(
  rows: readonly Row[],
  { start, size, newer }: { start: number; size: number; newer: readonly Row[] },
  getId: (row: Row) => string,
): Row[] => {
  const ids = new Set(newer.map(getId));
  const isGone = (row: Row) => !ids.has(getId(row));
  const gone = rows.slice(start, start + size).filter(isGone);
  const keep = (others: readonly Row[]) => others.flatMap((row) => (isGone(row) ? [row] : gone.splice(0, 1)));
  return [...keep(rows.slice(0, start)), ...newer, ...keep(rows.slice(start + size))];
};
