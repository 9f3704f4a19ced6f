import { Locales } from '@/constants/locales';
import { NO_DATA } from '@/constants/noValue';

const ENGLISH = { group: ',', decimal: '.' };
const SEPARATORS: Record<Locales, typeof ENGLISH> = {
  [Locales.enGb]: ENGLISH,
  [Locales.enUs]: ENGLISH,
  [Locales.fr]: { group: '\u202F', decimal: ',' }, // a narrow no-break space
};

export const getDecimalSeparator = (locale: Locales): string => SEPARATORS[locale].decimal;

/** `size` × 10^`digits` as a whole number, by the figures that one reads: 1.005 has 101 hundredths. */
const countUnits = (size: number, digits: number): number => {
  const [figures, exponent = 0] = String(size).split('e');
  return Math.round(Number(`${figures}e${Number(exponent) + digits}`));
};

/** To a whole number, halves away from zero: -2.5 gives -3. */
export const roundAway = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/**
 * Writes a number without its sign. This is done by hand because phones, browsers and Node differ in separators and
 * rounding, and because a list writes hundreds of numbers while it scrolls.
 */
export const writeSize = (value: number, locale: Locales, maxDigits: number, minDigits = 0): string => {
  const size = Math.abs(value);
  if (!Number.isFinite(size)) return Number.isNaN(size) ? 'NaN' : '∞';
  const { group, decimal } = SEPARATORS[locale];
  const units = String(countUnits(size, maxDigits)).padStart(maxDigits + 1, '0');
  const whole = units.slice(0, units.length - maxDigits);
  let fraction = units.slice(whole.length);
  while (fraction.length > minDigits && fraction.endsWith('0')) fraction = fraction.slice(0, -1);
  const grouped = whole.length > 3 ? whole.replace(/\B(?=(\d{3})+$)/g, group) : whole;
  return fraction ? grouped + decimal + fraction : grouped;
};

/** No number gives `NO_DATA`. What rounds to nothing has no sign. */
export const localizeNumberWithDecimals = (
  value: number | undefined,
  locale: Locales,
  maxDigits: number,
  minDigits = 0,
): string => {
  if (value === undefined) return NO_DATA;
  const size = writeSize(value, locale, maxDigits, minDigits);
  return value < 0 && /[1-9∞]/.test(size) ? `-${size}` : size;
};

const BIG_UNITS = [
  { unit: 1_000_000, sign: 'M' },
  { unit: 1000, sign: 'K' },
];

/** 12,345 as "12K". The unit is chosen before rounding: 999,999 is "1,000K". */
export const roundBigIntegers = (value: number, locale: Locales): string => {
  const size = Math.abs(value);
  const big = BIG_UNITS.find(({ unit }) => size >= unit);
  if (!big) return String(value);
  return localizeNumberWithDecimals(value / big.unit, locale, size <= 10 * big.unit ? 1 : 0) + big.sign;
};

export const getPercent = (part: number, whole: number): number => (part * 100) / whole;

/** The share that is missing to the whole, from 0 to 1. */
export const getPercentage = (part: number, whole: number): number => 1 - part / whole;
export const getPercentageNoInfinity = (part: number, whole: number): number =>
  whole === 0 ? 1 : Math.min(1, getPercentage(part, whole));

/** The per cent of a card's multiplier, without the sign: "1.05" gives "5". `extra` is in per cent too. */
export const getBonus = (multiplier: string | undefined, locale: Locales, extra = 0): string => {
  const bonus = multiplier === '0' ? 0 : (Number.parseFloat(multiplier ?? '') - 1) * 100;
  return localizeNumberWithDecimals(bonus + extra, locale, 1);
};
const withPercentSign = (value: string) => (value === 'NaN' ? '-' : `${value}%`);
export const getDisplayableBonus = (multiplier: string | undefined, locale: Locales, extra = 0): string =>
  withPercentSign(getBonus(multiplier, locale, extra));

/** "0.05" gives "5%". */
export const getDisplayableBonusFromPercent = (fraction: string, locale: Locales): string =>
  withPercentSign(localizeNumberWithDecimals(Number.parseFloat(fraction) * 100, locale, 1));

const ENGLISH_ORDINALS = [
  [/(^|[^1])1$/, 'st'],
  [/(^|[^1])2$/, 'nd'],
  [/(^|[^1])3$/, 'rd'],
] as const;

/** "1st", "1,011th", "2ᵉ". No number, and 0, give nothing. */
export const withOrdinalSuffix = (value: number | null | undefined, locale: Locales): string => {
  if (!value) return '';
  const frenchSuffix = value === 1 ? 'ᵉʳ' : 'ᵉ';
  const englishSuffix = ENGLISH_ORDINALS.find(([ending]) => ending.test(String(value)))?.[1] ?? 'th';
  return localizeNumberWithDecimals(value, locale, 0) + (locale === Locales.fr ? frenchSuffix : englishSuffix);
};
