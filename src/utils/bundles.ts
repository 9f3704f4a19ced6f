/** Returns the total value of a bundle's cards, or -1 if the value of a card is unknown. */
export const getTotalBundleValue = (values: readonly number[]): number =>
  values.includes(-1) ? -1 : values.reduce((sum, value) => sum + value, 0);
