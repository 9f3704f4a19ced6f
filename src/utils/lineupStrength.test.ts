import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getIsCap240OddsEligible, getRawStrength } from './lineupStrength';

const entry = (mnp: number | undefined, PowerNoScarcityBonus?: string, captain = false) =>
  ({ card: { TokenId: '', Power: '9', PowerNoScarcityBonus }, mnp, captain }) as LineupBuilderCardRecord;

test.each([
  ['nothing without a lineup', undefined, 0],
  ['the captain counts more', [entry(40, '1.05'), null, entry(50, '1.1', true)], 122],
  ['whoever adds nothing needs no power', [entry(40, '1.05'), entry(0), entry(undefined)], 42],
  ['an unknown power leaves the strength unknown', [entry(40)], NaN],
])('raw strength: %s', (_, cards, strength) => {
  expect(getRawStrength(cards && { cards }, 50)).toBe(strength);
});

test('only the capped divisions have odds', () => {
  expect(getIsCap240OddsEligible('football-gw0561-global-cap-division-8')).toBe(true);
  expect(getIsCap240OddsEligible('football-gw0561-global-all_star-division-5')).toBe(false);
});
