import { CardSeasonTypes } from '@/constants/cards';
import type { Locales } from '@/constants/locales';
import { optionOf } from './optionOf';

export const getSeasonsAsBottomSheetItems = (seasons: readonly string[]) =>
  seasons.map((season) => ({ name: season, value: season }));

/** The season in progress and all past ones together, before the seasons one by one. */
export const getSeasonsWithClassic = (seasons: readonly string[], locale: Locales) => [
  optionOf(CardSeasonTypes.InSeason, 'filters.newSeason', {}, locale),
  optionOf(CardSeasonTypes.Classic, 'filters.classicSeason', {}, locale),
  ...getSeasonsAsBottomSheetItems(seasons),
];
