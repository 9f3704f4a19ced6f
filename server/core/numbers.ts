export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
export const sumOf = <Item>(items: readonly Item[], figureOf: (item: Item) => number) =>
  items.reduce((total, item) => total + figureOf(item), 0);

/** With so many decimals. */
export const rounded = (number: number, decimals: number) => Math.round(number * 10 ** decimals) / 10 ** decimals;

/** With leading zeros, so that all ids of a kind are of one length: the app joins them without a separator. */
export const padded = (number: number, length = 4) => String(number).padStart(length, '0');
