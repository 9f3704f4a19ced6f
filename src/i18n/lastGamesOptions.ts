import { DisplayFloorPrice, LastGames } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { toOption } from './toOption';
import { translate } from './translate';

const getSeasonOption = () => toOption(LastGames.Season, 'scores.season');
const getShortOption = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}`), value });
const getLongOption = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}Long`), value });

/** Returns the score average periods of all sports, with short names. */
export const getLastGamesOptionsShortAll = () => [
  getShortOption(LastGames.L5),
  getShortOption(LastGames.L10),
  getShortOption(LastGames.L15),
  getShortOption(LastGames.L40),
  { name: translate('scores.season'), value: LastGames.Season },
];

const getPeriods = (sport?: Sports) => {
  if (sport === Sports.VexaloBasketball) return [LastGames.L10, LastGames.L40, LastGames.Season] as const;
  if (sport === Sports.VexaloBaseball) return [LastGames.L15, LastGames.L40, LastGames.Season] as const;
  return [LastGames.L5, LastGames.L15, LastGames.L40] as const;
};

export const getLastGamesOptions = (sport?: Sports) =>
  getPeriods(sport).map((value) => (value === LastGames.Season ? getSeasonOption() : getLongOption(value)));

export const getFloorPriceDisplayOptions = () =>
  [DisplayFloorPrice.floorPrice, DisplayFloorPrice.latestValuation].map((value) =>
    toOption(value, `scout.rankings.filters.${value}`),
  );
