/** Difference between a dynamic price and the market price in percent, by status. */
const PRICE_ADJUSTMENT_PERCENT_BY_STATUS: Partial<Record<string, number>> = {
  DYN_M20: -20,
  DYN_M15: -15,
  DYN_M10: -10,
  DYN_M5: -5,
  DYN_LAT: 0,
  DYN_5: 5,
  DYN_10: 10,
  DYN_15: 15,
  DYN_20: 20,
};

/** Returns the difference from the market price as a fraction, such as 0.05 for 5%. 0 if the status is unknown. */
export const getDynamicValuationFactor = (status: string): number =>
  (PRICE_ADJUSTMENT_PERCENT_BY_STATUS[status] ?? 0) / 100;

/** Returns a label such as "+5%". Empty if the price equals the market price. */
export const getDynamicPriceLabel = (status: string): string => {
  const percent = PRICE_ADJUSTMENT_PERCENT_BY_STATUS[status];
  return percent ? `${percent > 0 ? '+' : ''}${percent}%` : '';
};

/**
 * Returns the lower of the floor price and the recent average, plus or minus the owner's percentage. `undefined` if
 * both prices are missing.
 */
export const getDynamicPrice = (status: string, ...prices: (number | undefined)[]): number | undefined => {
  const validPrices = prices.filter((price) => price !== undefined && price > 0) as number[];
  return validPrices.length ? Math.min(...validPrices) * (1 + getDynamicValuationFactor(status)) : undefined;
};
