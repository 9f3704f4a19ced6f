import type { Locales } from '@/constants/locales';
import {
  AverageFilter,
  GameLocation,
  GraphTimeFrames,
  InGameStatuses,
  TradesSelected,
  VX5ScorePeriods,
} from '@/constants/playerPage';
import { capitalize } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';
import { optionOf } from './optionOf';
import { hasText, translate, write } from './translate';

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
  Object.values(GameLocation).map((value) => optionOf(value, `games.${value}`));

export const getFiltersTradeOptions = () => [
  optionOf(TradesSelected.All, 'market.auctionsAndOffers'),
  optionOf(TradesSelected.Auctions, 'market.auctionsOnly'),
  optionOf(TradesSelected.Offers, 'market.offersOnly'),
];

export const getAverageFilterOptions = () =>
  Object.values(AverageFilter).map((value) =>
    optionOf(value, 'playerPage.similarPlayersTab.basedOnXGames', { games: value.slice(1) }),
  );

// The choice above all others in the filters of a player's scores.
const all = (key: 'competitions.all' | 'teams.all', locale?: Locales) => [
  { name: capitalize(translate(key, {}, locale)), value: 'all' },
];
export const getDefaultCompetitions = (locale?: Locales) => all('competitions.all', locale);
export const getDefaultTeams = (locale?: Locales) => all('teams.all', locale);

/** Where a player stood in a game: "Centre Defender". A place without a text is shown as it is. */
export const getFieldPositionName = (position: string, locale?: Locales) => {
  const key = `fullPositions.long.${position}`;
  return hasText(key) ? write(key, {}, locale) : position;
};
