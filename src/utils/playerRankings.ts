import type { Currencies } from '@/constants/currencies';
import { LastGames } from '@/constants/filters';
import type { CardsSortOrders } from '@/constants/playerRankings';
import { BaseballPositions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { getMarketPrice, getTradingAverages } from './priceRecords';

const { L5, L10, L15, L40, Season } = LastGames;
/**
 * The server's field for each stat and number of games. The numbers in some field names are wrong: the last 15 games
 * are called 20, and basketball's last 10 games are called 5.
 */
const STAT_FIELDS = {
  score: { [L5]: 'avg5', [L10]: 'avg5', [L15]: 'avg20', [L40]: 'avg40', [Season]: 'avgseason' },
  ds: { [L5]: 'd5', [L15]: 'd20', [L40]: 'd40' },
  aa: { [L5]: 'aa5', [L15]: 'aa20', [L40]: 'aa40' },
  mpg: { [L10]: 'minutes10', [L40]: 'minutes40', [Season]: 'minutesSeason' },
  fppm: { [L10]: 'fppm10', [L40]: 'fppm40', [Season]: 'fppmSeason' },
  ip: { [L15]: 'ip15', [L40]: 'ip40', [Season]: 'ipSeason' },
  era: { [L15]: 'era15', [L40]: 'era40', [Season]: 'eraSeason' },
  fip: { [L15]: 'fip15', [L40]: 'fip40', [Season]: 'fipSeason' },
  pag: { [L15]: 'apg15', [L40]: 'apg40', [Season]: 'apgSeason' },
  woba: { [L15]: 'woba15', [L40]: 'woba40', [Season]: 'wobaSeason' },
  avg: { [L15]: 'bavg15', [L40]: 'bavg40', [Season]: 'bavgSeason' },
} as const satisfies Record<string, Partial<Record<LastGames, string>>>;
/** A stat that players can be ranked by. Prices are handled separately. */
export type RankingStat = keyof typeof STAT_FIELDS;

const PITCHER_POSITIONS: string[] = [BaseballPositions.StartingPitcher, BaseballPositions.ReliefPitcher];
/** Returns the stats that the table shows before the prices. In baseball, they depend on the selected position. */
export const getRankingStats = (sport: Sports, position: string): RankingStat[] => {
  if (sport === Sports.VexaloBasketball) return ['score', 'mpg', 'fppm'];
  if (sport !== Sports.VexaloBaseball) return ['score', 'ds', 'aa'];
  return PITCHER_POSITIONS.includes(position) ? ['score', 'ip', 'era', 'fip'] : ['score', 'pag', 'woba', 'avg'];
};

const getStatFieldName = (stat: RankingStat, lastGames: LastGames): string => {
  const fields: Partial<Record<LastGames, string>> = STAT_FIELDS[stat];
  return fields[lastGames] ?? fields[Season] ?? fields[L40] ?? '';
};
const toSortOrder = (field: string, isAscending: boolean) =>
  `${field},${isAscending ? 'asc' : 'desc'}` as CardsSortOrders;

export const getRankingSortOrder = (stat: RankingStat, lastGames: LastGames, isAscending: boolean) =>
  toSortOrder(getStatFieldName(stat, lastGames), isAscending);

/** Returns a player's value for a stat, or `undefined` if it's missing. */
export const getRankingStatValue = (player: PlayersRankingRecord, stat: RankingStat, lastGames: LastGames) => {
  const values = player as unknown as Partial<Record<string, number>>;
  const field = getStatFieldName(stat, lastGames);
  // In responses, baseball's season fields are in lowercase.
  const value = values[field] ?? values[field.toLowerCase()];
  const hasScores = !['ds', 'aa'].includes(stat) || values[getStatFieldName('score', lastGames)] !== -1;
  return value === -1 || !hasScores ? undefined : value;
};

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
/**
 * The server's fields for the prices of a scarcity, in sort orders and in responses. The ranking has no prices for
 * other scarcities.
 */
const PRICE_FIELDS = {
  [Limited]: { sort: ['bmpl', 'l_avg'], floor: 'bmpl', average: 'l_avg' },
  [Rare]: { sort: ['bmpr', 'r_avg'], floor: 'bmp_r', average: 'r_avg' },
  [SuperRare]: { sort: ['bmpsr', 'sr_avg'], floor: 'bmp_sr', average: 'sr_avg' },
} as const;
const hasPrices = (scarcity: TradableUppercaseScarcities): scarcity is keyof typeof PRICE_FIELDS =>
  scarcity in PRICE_FIELDS;

type PriceFilters = Pick<PlayersRankingsFiltersRecord, 'scarcity' | 'displayFloorPrice'>;
export const getLatestValuationOrder = ({ scarcity, displayFloorPrice }: PriceFilters, isAscending: boolean) => {
  const [floor, average] = PRICE_FIELDS[hasPrices(scarcity) ? scarcity : SuperRare].sort;
  return toSortOrder(displayFloorPrice ? floor : average, isAscending);
};
const PRICE_SORT_FIELDS = Object.values(PRICE_FIELDS).flatMap(({ sort }) => sort) as string[];
/**
 * Returns a sort order that matches the visible columns. Sorting by price switches to the visible price, and sorting by
 * a column that is no longer visible switches to the score.
 */
export const getVisibleSortOrder = (filters: PlayersRankingsFiltersRecord) => {
  const { lastGames, position, sortOrder, sport } = filters;
  const [field = '', direction] = sortOrder.split(',');
  if (PRICE_SORT_FIELDS.includes(field)) return getLatestValuationOrder(filters, direction === 'asc');
  const isColumnVisible = getRankingStats(sport, position).some((stat) => getStatFieldName(stat, lastGames) === field);
  return isColumnVisible ? sortOrder : getRankingSortOrder('score', lastGames, false);
};
/** Returns the player's price, or -1 if there is none. `undefined` if the ranking has no prices for the scarcity. */
export const getRankingPrice = (
  player: PlayersRankingRecord,
  { scarcity, displayFloorPrice }: PriceFilters,
  currency: Currencies,
) => {
  if (!hasPrices(scarcity)) return undefined;
  const { floor, average } = PRICE_FIELDS[scarcity];
  return displayFloorPrice ? getMarketPrice(player[floor], currency) : getTradingAverages(player[average], currency)[0];
};

const PARTICIPATION_FIELDS = { [L5]: [5, 'l5', 'last5Started'], [L15]: [15, 'l20', 'last20Started'] } as const;
/**
 * Returns how many of the last games a football player played in, and how many the player started, as fractions from 0
 * to 1. `undefined` if unknown.
 */
export const getParticipation = (player: PlayersRankingRecord, lastGames: LastGames) => {
  const [gameCount, playedField, startedField] = PARTICIPATION_FIELDS[
    lastGames as keyof typeof PARTICIPATION_FIELDS
  ] ?? [40, 'l40', 'last40Started'];
  const toFraction = (count: number | undefined) => (count === undefined ? undefined : count / gameCount);
  const hasScores = getRankingStatValue(player, 'score', lastGames) !== undefined;
  return { played: hasScores ? toFraction(player[playedField]) : undefined, started: toFraction(player[startedField]) };
};
