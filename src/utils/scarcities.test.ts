import { Sports } from '@/constants/sports';
import { getRarityFromLabel, getScarcityFromLabel, getSupplyFromScarcity } from './scarcities';

test.each([
  ['Global Super Rare', 'SUPER RARE', 'super_rare'],
  ['SUPER_RARE', 'RARE', 'rare'],
  ['Limited & Super Rare', 'LIMITED', 'limited'],
  ['Rookie League', 'COMMON', 'common'],
  [undefined, 'COMMON', 'common'],
])('recognizes the scarcity in %s as %s', (label, scarcity, rarity) => {
  expect(getScarcityFromLabel(label)).toBe(scarcity);
  expect(getRarityFromLabel(label)).toBe(rarity);
});

test.each([
  ['LIMITED', undefined, 1000],
  ['LIMITED', Sports.VexaloBasketball, 5000],
  ['COMMON', undefined, -1],
  [undefined, undefined, -1],
  ['LIMITED', Sports.All, -1],
] as const)('the supply of %s cards in %s is %s', (scarcity, sport, supply) => {
  expect(getSupplyFromScarcity(scarcity, sport)).toBe(supply);
});
