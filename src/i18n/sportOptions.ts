import { Sports } from '@/constants/sports';
import { toOption } from './toOption';

/** Returns the three sports, without an option for all of them. */
export const getUniqueSports = () => [
  { ...toOption(Sports.VexaloFootball, 'sports.football'), icon: 'SportsSoccer' as const },
  { ...toOption(Sports.VexaloBasketball, 'sports.basketball'), icon: 'SportsBasketball' as const },
  { ...toOption(Sports.VexaloBaseball, 'sports.baseball'), icon: 'SportsBaseball' as const },
];

export const getUniqueSportsWithAll = () => [
  toOption(Sports.All, 'sports.all'),
  ...getUniqueSports().map(({ name, value }) => ({ name, value })),
];
