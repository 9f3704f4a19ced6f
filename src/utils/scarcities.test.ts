import { getRarityFromLabel, getScarcityFromLabel } from './scarcities';

test.each([
  ['Global Super Rare', 'SUPER RARE', 'super_rare'],
  ['SUPER_RARE', 'RARE', 'rare'],
  ['Limited & Super Rare', 'LIMITED', 'limited'],
  ['Rookie League', 'COMMON', 'common'],
  [undefined, 'COMMON', 'common'],
])('the label %s speaks of %s', (label, scarcity, rarity) => {
  expect(getScarcityFromLabel(label)).toBe(scarcity);
  expect(getRarityFromLabel(label)).toBe(rarity);
});
