import { Currencies } from '@/constants/currencies';
import { translate } from '@/i18n/translate';
import { getBoxScarcity, getBoxTitle } from './boxNames';
import { getCurrencyValuation } from './valuations';

test.each([
  ['super rare lite', 'SUPER RARE', 'Super rare lite box'],
  ['rare premium', 'RARE', 'Rare premium box'],
  ['unique', 'UNIQUE', 'Unique'],
  ['standard surprise', 'LIMITED', 'Standard box'],
])('a box that is called "%s"', (name, scarcity, title) => {
  expect([getBoxScarcity(name), getBoxTitle(name, translate)]).toEqual([scarcity, title]);
});

test('cards are worth their sum in the currency; one without a valuation adds nothing', () => {
  const worth = (Usd: number) => ({ Valuation: 0.1, Eur: 1, Gbp: 2, Usd });
  expect(getCurrencyValuation(Currencies.usd, worth(10.5), undefined, worth(-1), worth(4.25))).toBe(14.75);
});
