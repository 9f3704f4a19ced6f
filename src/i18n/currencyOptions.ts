import { Currencies, CurrenciesSymbols } from '@/constants/currencies';
import { translate } from './translate';

/** Returns "Ξ", "€", "$" or "£", or `undefined` for any other currency. */
export const getCurrencySymbol = (currency: Currencies): CurrenciesSymbols | undefined => CurrenciesSymbols[currency];

const toCurrencyOptions = (...currencies: Currencies[]) =>
  currencies.map((value) => ({ name: CurrenciesSymbols[value] as string, value }));
const getNoneOption = () => ({ name: translate('settings.noneCurrency'), value: null });

const { eth, eur, usd, gbp } = Currencies;
export const CURRENCIES_OPTIONS = toCurrencyOptions(eth, eur, usd, gbp);

// Options for the secondary currency. If the main currency is ETH, the user can choose a fiat currency. If it is a fiat
// currency, they can only choose ETH.
export const getCurrenciesOptionsWithNone = () => [getNoneOption(), ...toCurrencyOptions(eur, usd, gbp)];
export const getCurrencyOptionsWithNoneOrEth = () => [getNoneOption(), ...toCurrencyOptions(eth)];
