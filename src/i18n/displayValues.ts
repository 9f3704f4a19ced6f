import { NO_DATA, NO_PRICE, NO_SCORE } from '@/constants/noValue';
import { roundAway } from '@/utils/numbers';
import { translate } from './translate';

// What a screen shows of a formatted value, and what it shows in its place when there is none.

const isMissing = (value: number | null | undefined): value is null | undefined => value == null || Number.isNaN(value);

/** -1 is a real score in baseball alone. */
export const displayNumberOrDash = (value: string, keepMinusOne = false): string =>
  value === NO_DATA || (value === '-1' && !keepMinusOne) ? '-' : value;

export const displayMinutesOrNA = (minutes: string): string =>
  minutes === NO_DATA ? translate('scores.NA') : `${minutes}′`;

export const displayLocalizedScoreOrDash = (score: string): string =>
  [NO_SCORE, NO_DATA, 'NaN'].includes(score) ? '-' : score;

export const displayScoreOrDash = (score: number | null | undefined): string =>
  isMissing(score) ? '-' : String(roundAway(score));

/** For the badges of costs, projections and differences. What rounds to nothing has no sign. */
export const displayRoundedOrDash = displayScoreOrDash;

/** "+5", "0", "-5": every gain has its sign. */
export const displayDifferenceOrDash = (difference: number | null | undefined): string =>
  `${roundAway(difference ?? 0) > 0 ? '+' : ''}${displayRoundedOrDash(difference)}`;

const priceOr = (text: () => string) => (price: string) => (price === NO_PRICE ? text() : price);
export const displayPriceOrNone = priceOr(() => translate('market.NONE'));
export const displayPriceOrNoSale = priceOr(() => translate('market.noSale'));
export const displayPriceOrDashes = priceOr(() => '---');
export const displayPriceOrSingleDash = priceOr(() => '-');
export const displayPriceOrNothing = priceOr(() => '');

/** For plain numbers alone: "12,5", "1,234" and "42%" show as missing. */
export const displayPercentOrDashes = (value: string): string => {
  const isNumber = value.trim() !== '' && Number.isFinite(Number(value));
  return isNumber && value !== '-1' ? `${value}%` : '---';
};

export const displayPercentOrDash = (value: string): string => (value === NO_DATA ? '-' : `${value}%`);

/** The value comes with its "%", and a zero is no value. */
export const displayDefinedPercentOrDash = (value: string): string =>
  value === NO_DATA || value === '0%' ? '-' : value;

/** 0.256 as "26%". By way of thousandths, since 0.575 * 100 falls short of 57.5. */
export const displayPercentFromNumber = (fraction: number | null | undefined): string =>
  isMissing(fraction) ? '-' : `${roundAway((fraction * 1000) / 10)}%`;

export const displayNotNullPercentOrDash = (percent: number): string =>
  percent > 0 ? displayPercentOrDashes(String(roundAway(percent))) : '-';
