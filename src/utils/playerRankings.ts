import type { Currencies } from '@/constants/currencies';
import { LastGames } from '@/constants/filters';
import type { CardsSortOrders } from '@/constants/playerRankings';
import { BaseballPositions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { getMarketPrice, getTradingAverages } from './priceRecords';

const { L5, L10, L15, L40, Season } = LastGames;
/** How the server calls each figure of a window of games. Football's 15 games are called 20, and basketball's 10 are 5. */
const FIELDS = {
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
/** What players are ranked by, beside their prices. */
export type RankingFigure = keyof typeof FIELDS;

const PITCHERS: string[] = [BaseballPositions.StartingPitcher, BaseballPositions.ReliefPitcher];
/** The columns of the table before its prices. Baseball's follow the position that the ranking is filtered by. */
export const getRankingFigures = (sport: Sports, position: string): RankingFigure[] => {
  if (sport === Sports.VexaloBasketball) return ['score', 'mpg', 'fppm'];
  if (sport !== Sports.VexaloBaseball) return ['score', 'ds', 'aa'];
  return PITCHERS.includes(position) ? ['score', 'ip', 'era', 'fip'] : ['score', 'pag', 'woba', 'avg'];
};

const fieldOf = (figure: RankingFigure, lastGames: LastGames): string => {
  const fields: Partial<Record<LastGames, string>> = FIELDS[figure];
  return fields[lastGames] ?? fields[Season] ?? fields[L40] ?? '';
};
const inOrder = (field: string, ascending: boolean) => `${field},${ascending ? 'asc' : 'desc'}` as CardsSortOrders;

export const getRankingSortOrder = (figure: RankingFigure, lastGames: LastGames, ascending: boolean) =>
  inOrder(fieldOf(figure, lastGames), ascending);

/** Nothing where there is none. */
export const getRankingFigure = (player: PlayersRankingRecord, figure: RankingFigure, lastGames: LastGames) => {
  const values = player as unknown as Partial<Record<string, number>>;
  const field = fieldOf(figure, lastGames);
  // Baseball's figures of a season are written small in answers.
  const value = values[field] ?? values[field.toLowerCase()];
  const hasScores = !['ds', 'aa'].includes(figure) || values[fieldOf('score', lastGames)] !== -1;
  return value === -1 || !hasScores ? undefined : value;
};

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
/** How the server calls the prices of a scarcity: to sort by, and in answers. The ranking has none of the others. */
const PRICES = {
  [Limited]: { sort: ['bmpl', 'l_avg'], floor: 'bmpl', average: 'l_avg' },
  [Rare]: { sort: ['bmpr', 'r_avg'], floor: 'bmp_r', average: 'r_avg' },
  [SuperRare]: { sort: ['bmpsr', 'sr_avg'], floor: 'bmp_sr', average: 'sr_avg' },
} as const;
const isRanked = (scarcity: TradableUppercaseScarcities): scarcity is keyof typeof PRICES => scarcity in PRICES;

type PriceFilters = Pick<PlayersRankingsFiltersRecord, 'scarcity' | 'displayFloorPrice'>;
export const getLatestValuationOrder = ({ scarcity, displayFloorPrice }: PriceFilters, ascending: boolean) => {
  const [floor, average] = PRICES[isRanked(scarcity) ? scarcity : SuperRare].sort;
  return inOrder(displayFloorPrice ? floor : average, ascending);
};
const PRICE_ORDERS = Object.values(PRICES).flatMap(({ sort }) => sort) as string[];
/** Players are ranked by what is shown: by this price after another one was chosen, by the score where a column is gone. */
export const getShownOrder = (filters: PlayersRankingsFiltersRecord) => {
  const { lastGames, position, sortOrder, sport } = filters;
  const [field = '', direction] = sortOrder.split(',');
  if (PRICE_ORDERS.includes(field)) return getLatestValuationOrder(filters, direction === 'asc');
  const isShown = getRankingFigures(sport, position).some((figure) => fieldOf(figure, lastGames) === field);
  return isShown ? sortOrder : getRankingSortOrder('score', lastGames, false);
};
/** -1 for no price, and nothing for a scarcity that the ranking knows no prices of. */
export const getRankingPrice = (
  player: PlayersRankingRecord,
  { scarcity, displayFloorPrice }: PriceFilters,
  currency: Currencies,
) => {
  if (!isRanked(scarcity)) return undefined;
  const { floor, average } = PRICES[scarcity];
  return displayFloorPrice ? getMarketPrice(player[floor], currency) : getTradingAverages(player[average], currency)[0];
};

const GAMES = { [L5]: [5, 'l5', 'last5Started'], [L15]: [15, 'l20', 'last20Started'] } as const;
/** The share of a football player's last games that he played, and that he began; nothing where it is not known. */
export const getParticipation = (player: PlayersRankingRecord, lastGames: LastGames) => {
  const [games, played, started] = GAMES[lastGames as keyof typeof GAMES] ?? [40, 'l40', 'last40Started'];
  const shareOf = (count: number | undefined) => (count === undefined ? undefined : count / games);
  const hasScores = getRankingFigure(player, 'score', lastGames) !== undefined;
  return { played: hasScores ? shareOf(player[played]) : undefined, started: shareOf(player[started]) };
};
