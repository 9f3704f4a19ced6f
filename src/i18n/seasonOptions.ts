import { CardSeasonTypes } from '@/constants/cards';
import type { Locales } from '@/constants/locales';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

export const getSeasonsAsBottomSheetItems = (seasons: readonly string[]) =>
  seasons.map((season) => ({ name: season, value: season }));

/** The season in progress and all past ones together, before the seasons one by one. */
export const getSeasonsWithClassic = (seasons: readonly string[], locale: Locales) => [
  { name: upperFirst(translate('filters.newSeason', {}, locale)), value: CardSeasonTypes.InSeason },
  { name: upperFirst(translate('filters.classicSeason', {}, locale)), value: CardSeasonTypes.Classic },
  ...getSeasonsAsBottomSheetItems(seasons),
];
