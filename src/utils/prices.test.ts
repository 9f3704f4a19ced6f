import { Currencies } from '@/constants/currencies';
import { getConvertedPriceRange, getEthPriceBounds, safelyFixNumber } from './prices';

const rates = { eth: 1, eur: 2000 };
const { eth, eur, gbp } = Currencies;

test.each([
  ['1,5', eur, 0.00075],
  ['1.5', eur, 0.00075],
  ['1,5', eth, 1.5],
  ['-1', eur, -1],
  ['100', gbp, 100],
  ['1,234,5', eur, Number.NaN],
])('converts %s in %s to %s ETH', (input, currency, amount) => {
  expect(getEthPriceBounds(currency, [input, input], rates)).toEqual([amount, amount]);
});

test('a price filter without bounds includes every price', () => {
  const [from, to = 0] = getEthPriceBounds(eur, ['', ' '], rates);
  expect(from).toBe(0);
  expect(to).toBeGreaterThan(1000);
});

test.each([
  [['0.5', '2'], eur, eth, ['1000', '4000']],
  [['1000', '1,5'], eth, eur, ['0.5', '0.00075']],
  [['0', '-1'], eth, eur, ['0', '-1']],
  [['', 'much'], eur, eth, ['', 'much']],
  [['0', '1'], gbp, eth, undefined], // no exchange rate
] as const)('converts a price range of %s to %s from %s', (range, to, from, convertedRange) => {
  expect(getConvertedPriceRange([...range], to, from, rates)).toEqual(convertedRange);
});

test('keeps more decimals for smaller numbers', () => {
  expect([0.1 + 0.2, 1234.567, 0.0123456].map(safelyFixNumber)).toEqual([0.3, 1235, 0.0123]);
});
