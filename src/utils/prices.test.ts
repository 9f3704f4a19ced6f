import { Currencies } from '@/constants/currencies';
import { getEthPrice } from './prices';

const rates = { eth: 1, eur: 2000 };

test.each([
  ['1,5', Currencies.eur, 0.00075],
  ['1.5', Currencies.eur, 0.00075],
  ['1,5', Currencies.eth, 1.5],
  ['', Currencies.eur, 0],
  ['-1', Currencies.eur, -1],
  ['100', Currencies.gbp, 100],
  ['1,234,5', Currencies.eur, Number.NaN],
])('%s typed in %s is searched as %s ETH', (typed, currency, eth) => {
  expect(getEthPrice(currency, typed, rates)).toBe(eth);
});
