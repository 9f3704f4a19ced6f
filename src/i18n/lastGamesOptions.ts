import { DisplayFloorPrice, LastGames } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { toOption } from './toOption';
import { translate } from './translate';

const getSeasonOption = () => toOption(LastGames.Season, 'scores.season');
const getShortNameOption = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}`), value });
const getLongNameOption = (value: Exclude<LastGames, 'season'>) => ({ name: translate(`scores.${value}Long`), value });

/**
 * Returns the periods that score averages can cover in any sport, with short names such as "L5" for the last 5 games.
 */
export const getLastGamesOptionsShortAll = () => [
  getShortNameOption(LastGames.L5),
  getShortNameOption(LastGames.L10),
  getShortNameOption(LastGames.L15),
  getShortNameOption(LastGames.L40),
  { name: translate('scores.season'), value: LastGames.Season },
];

const getScoreAveragePeriods = (sport?: Sports) => {
  if (sport === Sports.VexaloBasketball) return [LastGames.L10, LastGames.L40, LastGames.Season] as const;
  if (sport === Sports.VexaloBaseball) return [LastGames.L15, LastGames.L40, LastGames.Season] as const;
  return [LastGames.L5, LastGames.L15, LastGames.L40] as const;
};

export const getLastGamesOptions = (sport?: Sports) =>
  getScoreAveragePeriods(sport).map((value) =>
    value === LastGames.Season ? getSeasonOption() : getLongNameOption(value),
  );

export const getFloorPriceDisplayOptions = () =>
  [DisplayFloorPrice.floorPrice, DisplayFloorPrice.latestValuation].map((value) =>
    toOption(value, `scout.rankings.filters.${value}`),
  );
