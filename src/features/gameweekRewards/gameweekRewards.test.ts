import { Currencies } from '@/constants/currencies';
import { translate } from '@/i18n/translate';
import { getBoxScarcity, getBoxTitle } from './boxNames';
import { getCurrencyValuation } from './valuations';

test.each([
  ['super rare lite', 'SUPER RARE', 'Super rare lite box'],
  ['rare premium', 'RARE', 'Rare premium box'],
  ['unique', 'UNIQUE', 'Unique'],
  ['standard surprise', 'LIMITED', 'Standard box'],
])('returns the scarcity and title of the box "%s"', (name, scarcity, title) => {
  expect([getBoxScarcity(name), getBoxTitle(name, translate)]).toEqual([scarcity, title]);
});

test('adds up card values in a currency and counts missing values as 0', () => {
  const createValuation = (Usd: number) => ({ Valuation: 0.1, Eur: 1, Gbp: 2, Usd });
  expect(
    getCurrencyValuation(Currencies.usd, createValuation(10.5), undefined, createValuation(-1), createValuation(4.25)),
  ).toBe(14.75);
});
