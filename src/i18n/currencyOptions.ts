import { Currencies, CurrenciesSymbols } from '@/constants/currencies';
import { translate } from './translate';

/** "Ξ", "€", "$" or "£"; nothing for any other currency. */
export const getCurrencySymbol = (currency: Currencies): CurrenciesSymbols | undefined => CurrenciesSymbols[currency];

const optionsOf = (...currencies: Currencies[]) =>
  currencies.map((value) => ({ name: CurrenciesSymbols[value] as string, value }));
const none = () => ({ name: translate('settings.noneCurrency'), value: null });

const { eth, eur, usd, gbp } = Currencies;
export const CURRENCIES_OPTIONS = optionsOf(eth, eur, usd, gbp);

// What a manager can choose as his second currency: beside ETH one of the others, beside those ETH.
export const getCurrenciesOptionsWithNone = () => [none(), ...optionsOf(eur, usd, gbp)];
export const getCurrencyOptionsWithNoneOrEth = () => [none(), ...optionsOf(eth)];
