import { Sports } from '@/constants/sports';
import { optionOf } from './optionOf';

/** The three sports with the names of their icons. */
export const getUniqueSports = () => [
  { ...optionOf(Sports.VexaloFootball, 'sports.football'), icon: 'SportsSoccer' as const },
  { ...optionOf(Sports.VexaloBasketball, 'sports.basketball'), icon: 'SportsBasketball' as const },
  { ...optionOf(Sports.VexaloBaseball, 'sports.baseball'), icon: 'SportsBaseball' as const },
];

export const getUniqueSportsWithAll = () => [
  optionOf(Sports.All, 'sports.all'),
  ...getUniqueSports().map(({ name, value }) => ({ name, value })),
];
