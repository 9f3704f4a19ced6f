import { Locales } from '@/constants/locales';
import { NO_DATA } from '@/constants/noValue';

const ENGLISH_SEPARATORS = { group: ',', decimal: '.' };
const SEPARATORS_BY_LOCALE: Record<Locales, typeof ENGLISH_SEPARATORS> = {
  [Locales.enGb]: ENGLISH_SEPARATORS,
  [Locales.enUs]: ENGLISH_SEPARATORS,
  [Locales.fr]: { group: '\u202F', decimal: ',' }, // a narrow no-break space
};

export const getDecimalSeparator = (locale: Locales): string => SEPARATORS_BY_LOCALE[locale].decimal;

/**
 * Returns `unsignedValue` × 10^`decimals`, rounded to a whole number. Changes the exponent because multiplying would
 * round 1.005 to 100 hundredths instead of 101.
 */
const scaleAndRound = (unsignedValue: number, decimals: number): number => {
  const [mantissa, exponent = 0] = String(unsignedValue).split('e');
  return Math.round(Number(`${mantissa}e${Number(exponent) + decimals}`));
};

/** Rounds to a whole number, with halves away from zero: -2.5 becomes -3. */
export const roundHalfAwayFromZero = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/**
 * Formats a number without its sign. Doesn't use `Intl` because devices, browsers and Node differ in separators and
 * rounding, and because lists format hundreds of numbers while scrolling.
 */
export const formatWithoutSign = (value: number, locale: Locales, maxDecimals: number, minDecimals = 0): string => {
  const unsignedValue = Math.abs(value);
  if (!Number.isFinite(unsignedValue)) return Number.isNaN(unsignedValue) ? 'NaN' : '∞';
  const { group, decimal } = SEPARATORS_BY_LOCALE[locale];
  const allDigits = String(scaleAndRound(unsignedValue, maxDecimals)).padStart(maxDecimals + 1, '0');
  const whole = allDigits.slice(0, allDigits.length - maxDecimals);
  let fraction = allDigits.slice(whole.length);
  while (fraction.length > minDecimals && fraction.endsWith('0')) fraction = fraction.slice(0, -1);
  const groupedWhole = whole.length > 3 ? whole.replace(/\B(?=(\d{3})+$)/g, group) : whole;
  return fraction ? groupedWhole + decimal + fraction : groupedWhole;
};

/** Formats a number. Returns `NO_DATA` if the value is missing. Values that round to 0 have no minus sign. */
export const localizeNumberWithDecimals = (
  value: number | undefined,
  locale: Locales,
  maxDecimals: number,
  minDecimals = 0,
): string => {
  if (value === undefined) return NO_DATA;
  const unsignedValue = formatWithoutSign(value, locale, maxDecimals, minDecimals);
  return value < 0 && /[1-9∞]/.test(unsignedValue) ? `-${unsignedValue}` : unsignedValue;
};

const LARGE_NUMBER_UNITS = [
  { unit: 1_000_000, sign: 'M' },
  { unit: 1000, sign: 'K' },
];

/** Shortens large numbers: 12,345 becomes "12K". The unit is chosen before rounding, so 999,999 becomes "1,000K". */
export const roundBigIntegers = (value: number, locale: Locales): string => {
  const unsignedValue = Math.abs(value);
  const bigUnit = LARGE_NUMBER_UNITS.find(({ unit }) => unsignedValue >= unit);
  if (!bigUnit) return String(value);
  return (
    localizeNumberWithDecimals(value / bigUnit.unit, locale, unsignedValue <= 10 * bigUnit.unit ? 1 : 0) + bigUnit.sign
  );
};

export const getPercent = (part: number, whole: number): number => (part * 100) / whole;

/** Returns the fraction by which `part` is smaller than `whole`, such as 0.25 for 75 of 100. */
export const getPercentage = (part: number, whole: number): number => 1 - part / whole;
export const getPercentageNoInfinity = (part: number, whole: number): number =>
  whole === 0 ? 1 : Math.min(1, getPercentage(part, whole));

/**
 * Converts a card's multiplier to a bonus in percent, without the percent sign: "1.05" becomes "5". `extraBonus` is
 * added to it, also in percent.
 */
export const getBonus = (multiplier: string | undefined, locale: Locales, extraBonus = 0): string => {
  const bonus = multiplier === '0' ? 0 : (Number.parseFloat(multiplier ?? '') - 1) * 100;
  return localizeNumberWithDecimals(bonus + extraBonus, locale, 1);
};
const addPercentSign = (value: string) => (value === 'NaN' ? '-' : `${value}%`);
export const getDisplayableBonus = (multiplier: string | undefined, locale: Locales, extraBonus = 0): string =>
  addPercentSign(getBonus(multiplier, locale, extraBonus));

/** Converts a fraction to percent: "0.05" becomes "5%". */
export const getDisplayableBonusFromPercent = (fraction: string, locale: Locales): string =>
  addPercentSign(localizeNumberWithDecimals(Number.parseFloat(fraction) * 100, locale, 1));

const ENGLISH_ORDINAL_SUFFIXES = [
  [/(^|[^1])1$/, 'st'],
  [/(^|[^1])2$/, 'nd'],
  [/(^|[^1])3$/, 'rd'],
] as const;

/** Formats an ordinal number: "1st", "1,011th", "2ᵉ". Returns an empty string for 0 and missing values. */
export const addOrdinalSuffix = (value: number | null | undefined, locale: Locales): string => {
  if (!value) return '';
  const frenchSuffix = value === 1 ? 'ᵉʳ' : 'ᵉ';
  const englishSuffix = ENGLISH_ORDINAL_SUFFIXES.find(([pattern]) => pattern.test(String(value)))?.[1] ?? 'th';
  return localizeNumberWithDecimals(value, locale, 0) + (locale === Locales.fr ? frenchSuffix : englishSuffix);
};
