import { Currencies } from '@/constants/currencies';
import type { EthExchangeRates } from '@/records/prices';
import { getDisplayedMoney } from './rewardMoney';

const { eth, eur, usd, gbp } = Currencies;
const rates = { eth: 1, eur: 2500, usd: 2900, gbp: 2150 } as EthExchangeRates;

test.each<[string, Currencies, Currencies, Currencies, EthExchangeRates | undefined, [number, Currencies]]>([
  ['50', eur, usd, usd, rates, [58, usd]],
  ['50', eur, usd, eur, rates, [50, eur]],
  ['50', eur, usd, eth, rates, [0.02, eth]],
  ['50', eur, usd, eth, undefined, [50, eur]],
  ['50', eur, usd, gbp, rates, [50, eur]],
  ['0.02', eth, usd, eur, rates, [50, eur]],
  ['0.02', eth, usd, eur, undefined, [0.02, eth]],
  ['0', eur, usd, usd, rates, [0, eur]],
])(
  'displays %s %s, also sent in %s, to a user with %s',
  (price, currency, secondaryCurrency, mainCurrency, priceInfo, [amount, displayedCurrency]) => {
    const reward = { primary: { price, currency }, secondary: { price: '58', currency: secondaryCurrency } };
    expect(getDisplayedMoney(reward, mainCurrency, priceInfo)).toEqual({ amount, currency: displayedCurrency });
  },
);
