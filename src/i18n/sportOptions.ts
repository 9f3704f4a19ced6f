import { Sports } from '@/constants/sports';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

/** The three sports with the names of their icons. */
export const getUniqueSports = () => [
  { name: upperFirst(translate('sports.football')), value: Sports.VexaloFootball, icon: 'SportsSoccer' as const },
  {
    name: upperFirst(translate('sports.basketball')),
    value: Sports.VexaloBasketball,
    icon: 'SportsBasketball' as const,
  },
  { name: upperFirst(translate('sports.baseball')), value: Sports.VexaloBaseball, icon: 'SportsBaseball' as const },
];

export const getUniqueSportsWithAll = () => [
  { name: upperFirst(translate('sports.all')), value: Sports.All },
  ...getUniqueSports().map(({ name, value }) => ({ name, value })),
];
