export const Currencies = {
  eth: 'eth',
  eur: 'eur',
  usd: 'usd',
  gbp: 'gbp',
} as const;
export type Currencies = (typeof Currencies)[keyof typeof Currencies];

export const FiatCurrencies = {
  eur: 'eur',
  usd: 'usd',
  gbp: 'gbp',
} as const;
export type FiatCurrencies = (typeof FiatCurrencies)[keyof typeof FiatCurrencies];

export const CurrencyTypes = {
  eth: 'eth',
  fiat: 'fiat',
} as const;
export type CurrencyTypes = (typeof CurrencyTypes)[keyof typeof CurrencyTypes];

export const CurrenciesSymbols = {
  eth: 'Ξ',
  eur: '€',
  usd: '$',
  gbp: '£',
} as const;
export type CurrenciesSymbols = (typeof CurrenciesSymbols)[keyof typeof CurrenciesSymbols];

export const CurrenciesFromSymbols = {
  Ξ: 'eth',
  '€': 'eur',
  $: 'usd',
  '£': 'gbp',
} as const;
export type CurrenciesFromSymbols = (typeof CurrenciesFromSymbols)[keyof typeof CurrenciesFromSymbols];
