import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { convertAndFormatEthPrice, formatPrice } from './formatPrice';

const { eth, eur, usd, gbp } = Currencies;
/** Makes the non-breaking spaces in a price visible. */
const showSpaces = (price: string) => price.replaceAll('\u00A0', '_').replaceAll('\u202F', '~');

test.each([
  [0, '€0', '$0', '0_€', 'Ξ_0', '0_Ξ'],
  [0.004, '€0.00', '$0.00', '0,00_€', 'Ξ_0.0040', '0,0040_Ξ'],
  [0.05, '€0.05', '$0.05', '0,05_€', 'Ξ_0.0500', '0,0500_Ξ'],
  [0.1, '€0.1', '$0.1', '0,1_€', 'Ξ_0.1', '0,1_Ξ'],
  [1.23456, '€1.23', '$1.23', '1,23_€', 'Ξ_1.235', '1,235_Ξ'],
  [99.96, '€100', '$100', '100_€', 'Ξ_100', '100_Ξ'],
  [1234.5, '€1,235', '$1,235', '1~235_€', 'Ξ_1,235', '1~235_Ξ'],
  [-5, '€ -5.00', '$ -5.00', '-5,00€ ', '-Ξ5', '-5Ξ'],
  [-1234.5, '€ -1,234.50', '$ -1,234.50', '-1234,50€ ', '-Ξ1,234.5', '-1234,5Ξ'],
  [-1, 'noPrice', 'noPrice', 'noPrice', 'noPrice', 'noPrice'],
  [undefined, 'noPrice', 'noPrice', 'noPrice', 'noPrice', 'noPrice'],
  [Number.NaN, 'noPrice', 'noPrice', 'noPrice', 'noPrice', 'noPrice'],
])('formats %s as %s', (amount, euros, dollars, frenchEuros, ether, frenchEther) => {
  expect(
    [
      formatPrice(amount, eur, Locales.enGb),
      formatPrice(amount, usd, Locales.enUs),
      formatPrice(amount, eur, Locales.fr),
      formatPrice(amount, eth, Locales.enGb),
      formatPrice(amount, eth, Locales.fr),
    ].map(showSpaces),
  ).toEqual([euros, dollars, frenchEuros, ether, frenchEther]);
});

test('converts an ETH price at the current rate, or keeps it in ETH if there is no rate', () => {
  const rates = { eth: 1, eur: 2000 };
  expect(convertAndFormatEthPrice(0.5, eur, rates, Locales.enGb)).toBe('€1,000');
  expect(showSpaces(convertAndFormatEthPrice(0.5, eur, null, Locales.enGb, 0, 0))).toBe('Ξ_0.5');
  expect(showSpaces(convertAndFormatEthPrice(0.5, gbp, rates, Locales.enGb))).toBe('Ξ_0.5');
  expect(convertAndFormatEthPrice(-1, eur, null, Locales.enGb)).toBe('noPrice');
});
