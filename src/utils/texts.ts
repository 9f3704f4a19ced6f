/** Replaces spaces with non-breaking ones, so that the text stays on one line. */
export const nonBreakableSpace = (text: string): string => text.replaceAll(' ', '\u00A0');

/** Truncates texts longer than `length` characters and adds "...". */
export const ellipsizeAt = (text: string | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length - 1).trimEnd()}...` : (text ?? '');

/** Capitalizes the first letter and converts all others to lowercase. */
export const capitalize = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
