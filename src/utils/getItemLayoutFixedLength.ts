/** Tells a list of rows of one length where each of them lies, so that it need not measure them. */
export const getItemLayoutFixedLength = (length: number) => (_data: unknown, index: number) => ({
  length,
  offset: length * index,
  index,
});
