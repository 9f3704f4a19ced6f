import type { Locales } from '@/constants/locales';
import {
  AverageFilter,
  GameLocation,
  GraphTimeFrames,
  InGameStatuses,
  TradesSelected,
  VX5ScorePeriods,
} from '@/constants/playerPage';
import { FullPositions } from '@/constants/positions';
import { capitalize } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';
import { toOption } from './toOption';
import { isTextKey, translate, t } from './translate';

export const getVx5ScorePeriods = () =>
  Object.values(VX5ScorePeriods).map((period) => ({ name: translate(`playerPage.graphPeriods.${period}`), period }));

export const getPriceGraphPeriods = () =>
  Object.values(GraphTimeFrames).map((value) => ({
    name: translate(`playerPage.graphPeriods.${value === 'All' ? 'all' : value}`),
    value,
  }));

export const getInGameStatuses = () =>
  [
    { name: translate('startingLineup.starter'), value: InGameStatuses.Started, icon: 'Jersey' as const },
    { name: translate('startingLineup.subbedIn'), value: InGameStatuses.SubbedIn, icon: 'SwapVert' as const },
    { name: translate('startingLineup.benched'), value: InGameStatuses.Benched, icon: 'Bench' as const },
    { name: translate('startingLineup.out'), value: InGameStatuses.NotInSquad, icon: 'Out' as const },
  ].map((status) => ({ ...status, name: upperFirst(status.name) }));

export const getGamesLocationForFilters = () =>
  Object.values(GameLocation).map((value) => toOption(value, `games.${value}`));

export const getFiltersTradeOptions = () => [
  toOption(TradesSelected.All, 'market.auctionsAndOffers'),
  toOption(TradesSelected.Auctions, 'market.auctionsOnly'),
  toOption(TradesSelected.Offers, 'market.offersOnly'),
];

export const getAverageFilterOptions = () =>
  Object.values(AverageFilter).map((value) =>
    toOption(value, 'playerPage.similarPlayersTab.basedOnXGames', { games: value.slice(1) }),
  );

// Returns an option that selects everything. It comes first in the competition and team filters for a player's scores.
const getDefaultOptions = (key: 'competitions.all' | 'teams.all', locale?: Locales) => [
  { name: capitalize(translate(key, {}, locale)), value: 'all' },
];
export const getDefaultCompetitions = (locale?: Locales) => getDefaultOptions('competitions.all', locale);
export const getDefaultTeams = (locale?: Locales) => getDefaultOptions('teams.all', locale);

/**
 * Returns a player's field position in a game, such as "Centre Defender". Positions without a translation are returned
 * unchanged.
 */
export const getFieldPositionName = (position: string, locale?: Locales) => {
  // The filter's options may contain "Substitute" without the leading space that it has elsewhere.
  const key = `fullPositions.long.${position === 'Substitute' ? FullPositions.Substitute : position}`;
  return isTextKey(key) ? t(key, {}, locale) : position;
};
