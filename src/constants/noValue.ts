/**
 * Placeholders for missing values. The functions in `src/i18n/displayValues.ts` convert them to the text that the user
 * sees.
 */
export const NO_DATA = 'noData';
export const NO_PRICE = 'noPrice';
export const NO_SCORE = 'noScore';
