/**
 * Returns the start index of a page that has the given row in its middle. When such a page is refetched, the visible
 * rows around that row are updated too.
 */
export const getPageStartAround = (index: number, size: number) => Math.max(0, index - Math.floor(size / 2));

/**
 * Replaces one page of a list, `size` rows from `start`, with newer rows. All other rows keep their positions. If one
 * of them has moved into the page, its old position is filled with a row that has left the page.
 */
export const replacePage = <Row>(
  rows: readonly Row[],
  { start, size, newer }: { start: number; size: number; newer: readonly Row[] },
  getId: (row: Row) => string,
): Row[] => {
  const ids = new Set(newer.map(getId));
  const isOutsidePage = (row: Row) => !ids.has(getId(row));
  const displacedRows = rows.slice(start, start + size).filter(isOutsidePage);
  const fillGaps = (rowsOutsidePage: readonly Row[]) =>
    rowsOutsidePage.flatMap((row) => (isOutsidePage(row) ? [row] : displacedRows.splice(0, 1)));
  return [...fillGaps(rows.slice(0, start)), ...newer, ...fillGaps(rows.slice(start + size))];
};
