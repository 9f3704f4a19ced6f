/**
 * Whether a paginated list keeps returning the same rows. A row can be returned twice if it moves to a later page, so a
 * list only counts as repeating if it has returned more than two rows per unique row.
 */
export const isListRepeating = (returnedCount: number, uniqueRows: readonly unknown[]) =>
  returnedCount > 2 * uniqueRows.length;
