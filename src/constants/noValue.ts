/**
 * What formatters give when there is nothing to write. Only the display functions of `src/i18n/displayValues.ts`
 * turn them into what a manager sees.
 */
export const NO_DATA = 'noData';
export const NO_PRICE = 'noPrice';
export const NO_SCORE = 'noScore';
