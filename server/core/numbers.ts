export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
export const sumBy = <Item>(items: readonly Item[], getValue: (item: Item) => number) =>
  items.reduce((total, item) => total + getValue(item), 0);

export const roundTo = (number: number, decimals: number) => Math.round(number * 10 ** decimals) / 10 ** decimals;

/** Adds leading zeros. Ids of the same kind need the same length, because the app joins some without a separator. */
export const zeroPad = (number: number, length = 4) => String(number).padStart(length, '0');
