/**
 * Returns the `getItemLayout` function for a list whose items all have the same length. With it, the list doesn't need
 * to measure its items.
 */
export const getItemLayoutFixedLength = (itemLength: number) => (_data: unknown, index: number) => ({
  length: itemLength,
  offset: itemLength * index,
  index,
});
