import { NO_DATA, NO_PRICE, NO_SCORE } from '@/constants/noValue';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import { translate } from './translate';

// Functions that return the text for a value, or a placeholder such as a dash if the value is missing.

const isMissing = (value: number | null | undefined): value is null | undefined => value == null || Number.isNaN(value);

/**
 * Returns a dash if the value is missing. "-1" also stands for a missing value, except in baseball scores. Set
 * `keepMinusOne` for these.
 */
export const displayNumberOrDash = (value: string, keepMinusOne = false): string =>
  value === NO_DATA || (value === '-1' && !keepMinusOne) ? '-' : value;

export const displayMinutesOrNA = (minutes: string): string =>
  minutes === NO_DATA ? translate('scores.NA') : `${minutes}′`;

export const displayLocalizedScoreOrDash = (score: string): string =>
  [NO_SCORE, NO_DATA, 'NaN'].includes(score) ? '-' : score;

export const displayScoreOrDash = (score: number | null | undefined): string =>
  isMissing(score) ? '-' : String(roundHalfAwayFromZero(score));

/** Rounds values for badges, such as costs and projections. Values that round to 0 have no minus sign. */
export const displayRoundedNumberOrDash = displayScoreOrDash;

/** Adds a plus sign to gains: "+5", "0", "-5". */
export const displayDifferenceOrDash = (difference: number | null | undefined): string =>
  `${roundHalfAwayFromZero(difference ?? 0) > 0 ? '+' : ''}${displayRoundedNumberOrDash(difference)}`;

const createPriceFormatter = (getPlaceholder: () => string) => (price: string) =>
  price === NO_PRICE ? getPlaceholder() : price;
export const displayPriceOrNone = createPriceFormatter(() => translate('market.NONE'));
export const displayPriceOrNoSale = createPriceFormatter(() => translate('market.noSale'));
export const displayPriceOrDashes = createPriceFormatter(() => '---');
export const displayPriceOrSingleDash = createPriceFormatter(() => '-');
export const displayPriceOrNothing = createPriceFormatter(() => '');

/**
 * Adds a percent sign to a plain number. Returns dashes for "-1" and any other text, such as "12,5", "1,234" and "42%".
 */
export const displayPercentOrDashes = (value: string): string => {
  const isNumber = value.trim() !== '' && Number.isFinite(Number(value));
  return isNumber && value !== '-1' ? `${value}%` : '---';
};

export const displayPercentOrDash = (value: string): string => (value === NO_DATA ? '-' : `${value}%`);

/** Expects a value that already has a percent sign. Returns a dash if it is missing or "0%". */
export const displayDefinedPercentOrDash = (value: string): string =>
  value === NO_DATA || value === '0%' ? '-' : value;

/**
 * Formats a fraction such as 0.256 as "26%". Multiplies by 1000 first, because 0.575 * 100 is slightly less than 57.5
 * and would be rounded down.
 */
export const displayPercentFromNumber = (fraction: number | null | undefined): string =>
  isMissing(fraction) ? '-' : `${roundHalfAwayFromZero((fraction * 1000) / 10)}%`;

export const displayNotNullPercentOrDash = (percent: number): string =>
  percent > 0 ? displayPercentOrDashes(String(roundHalfAwayFromZero(percent))) : '-';
