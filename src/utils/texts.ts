/** Keeps a text on one line. */
export const nonBreakableSpace = (text: string): string => text.replaceAll(' ', '\u00A0');

/** A text longer than `length` ends in three full stops. */
export const ellipsizeAt = (text: string | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length - 1).trimEnd()}...` : (text ?? '');

export const truncateAt = (text: string, length: number): string =>
  text.length > length ? text.slice(0, length).trimEnd() : text;

/** What stands before the first `character`. */
export const truncateFromChar = (text: string, character: string): string =>
  text.includes(character) ? truncateAt(text, text.indexOf(character)) : text;

/** The first letter in capitals, all others small. */
export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
