import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getIsCap240OddsEligible, getRawStrength } from './lineupStrength';

const createCard = (mnp: number | undefined, PowerNoScarcityBonus?: string, captain = false) =>
  ({ card: { TokenId: '', Power: '9', PowerNoScarcityBonus }, mnp, captain }) as LineupBuilderCardRecord;

test.each([
  ['is 0 without a lineup', undefined, 0],
  ['includes the bonus of the captain', [createCard(40, '1.05'), null, createCard(50, '1.1', true)], 122],
  [
    'ignores a missing power of cards without points',
    [createCard(40, '1.05'), createCard(0), createCard(undefined)],
    42,
  ],
  ['is NaN if the power of a card with points is missing', [createCard(40)], NaN],
])('the raw strength %s', (_, cards, strength) => {
  expect(getRawStrength(cards && { cards }, 50)).toBe(strength);
});

test('only capped divisions have odds', () => {
  expect(getIsCap240OddsEligible('football-gw0561-global-cap-division-8')).toBe(true);
  expect(getIsCap240OddsEligible('football-gw0561-global-all_star-division-5')).toBe(false);
});
