/** A number with leading zeros, so that all ids of a kind are of one length: the app joins them without a separator. */
export const padded = (number: number, length = 4) => String(number).padStart(length, '0');
