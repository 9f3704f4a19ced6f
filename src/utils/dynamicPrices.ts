/** By how many per cent a card that is priced by the market may lie off it. */
const PERCENTS: Partial<Record<string, number>> = {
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

/** What is added to the market's price, as a share of it; nothing for a status that is not known. */
export const getDynamicValuationFactor = (status: string): number => (PERCENTS[status] ?? 0) / 100;

/** "+5%"; empty for the market's price itself. */
export const getDynamicPriceLabel = (status: string): string => {
  const percent = PERCENTS[status];
  return percent ? `${percent > 0 ? '+' : ''}${percent}%` : '';
};

/** The lower of the floor price and the recent average, as far as they are known, moved by the owner's wish. */
export const getDynamicPrice = (status: string, ...prices: (number | undefined)[]): number | undefined => {
  const known = prices.filter((price) => price !== undefined && price > 0) as number[];
  return known.length ? Math.min(...known) * (1 + getDynamicValuationFactor(status)) : undefined;
};
