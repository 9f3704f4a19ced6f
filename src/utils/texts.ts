/** Keeps a text on one line. */
export const nonBreakableSpace = (text: string): string => text.replaceAll(' ', '\u00A0');

/** A text longer than `length` ends in three full stops. */
export const ellipsizeAt = (text: string | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length - 1).trimEnd()}...` : (text ?? '');

/** The first letter in capitals, all others small. */
export const capitalize = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
