/** The sum of what a bundle's cards are worth; none, when that is not known of one of them. */
export const getBundleTotal = (values: readonly number[]): number =>
  values.includes(-1) ? -1 : values.reduce((sum, value) => sum + value, 0);
