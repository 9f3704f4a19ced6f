import { DisplayFloorPrice, LastGames } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { optionOf } from './optionOf';
import { translate } from './translate';

const season = () => optionOf(LastGames.Season, 'scores.season');
const short = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}`), value });
const long = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}Long`), value });

/** The windows of score averages, for the sports that have them all in one list. */
export const getLastGamesOptionsShortAll = () => [
  short(LastGames.L5),
  short(LastGames.L10),
  short(LastGames.L15),
  short(LastGames.L40),
  { name: translate('scores.season'), value: LastGames.Season },
];

const windowsOf = (sport?: Sports) => {
  if (sport === Sports.VexaloBasketball) return [LastGames.L10, LastGames.L40, LastGames.Season] as const;
  if (sport === Sports.VexaloBaseball) return [LastGames.L15, LastGames.L40, LastGames.Season] as const;
  return [LastGames.L5, LastGames.L15, LastGames.L40] as const;
};

export const getLastGamesOptions = (sport?: Sports) =>
  windowsOf(sport).map((value) => (value === LastGames.Season ? season() : long(value)));

export const getFloorPriceDisplayOptions = () =>
  [DisplayFloorPrice.floorPrice, DisplayFloorPrice.latestValuation].map((value) =>
    optionOf(value, `scout.rankings.filters.${value}`),
  );
