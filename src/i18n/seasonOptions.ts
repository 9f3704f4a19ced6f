import { CardSeasonTypes } from '@/constants/cards';
import type { Locales } from '@/constants/locales';
import { toOption } from './toOption';

export const getSeasonsAsBottomSheetItems = (seasons: readonly string[]) =>
  seasons.map((season) => ({ name: season, value: season }));

/** Returns options for the current season and for all past seasons together, followed by the individual seasons. */
export const getSeasonOptionsWithClassic = (seasons: readonly string[], locale: Locales) => [
  toOption(CardSeasonTypes.InSeason, 'filters.newSeason', {}, locale),
  toOption(CardSeasonTypes.Classic, 'filters.classicSeason', {}, locale),
  ...getSeasonsAsBottomSheetItems(seasons),
];
