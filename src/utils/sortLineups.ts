import { LineupsSortOrders } from '@/constants/sortOrders';
import type { FootballLineup, LongTermLeagueRecord, AmericanLineup } from '@/records/results';
import { compareTexts } from './sorting';

const { alphabetical, bestCurrentScore, bestPossibleRank, bestPossibleScore, bestRank, highestLivePower } =
  LineupsSortOrders;

/** Sort keys of a lineup. The alphabetical order uses its name. The other orders use numbers, lowest first. */
type SortKeys = { name?: string } & Partial<Record<LineupsSortOrders, number>>;
/** Lineups with equal numbers are sorted by name if one of these sort orders is selected. */
const ORDERS_WITH_NAME_AS_TIEBREAKER: readonly LineupsSortOrders[] = [bestRank, bestPossibleRank, highestLivePower];

const compareSortKeys = (a: SortKeys, b: SortKeys, order: LineupsSortOrders) => {
  if (order === alphabetical) return compareTexts(a.name, b.name);
  if (!(order in a)) return 0; // Basketball and baseball don't have all sort orders.
  const [first, second] = [a[order] ?? Infinity, b[order] ?? Infinity];
  if (first !== second) return first - second;
  return ORDERS_WITH_NAME_AS_TIEBREAKER.includes(order) ? compareTexts(a.name, b.name) : 0;
};

/** Returns a function that sorts lineups. Those without a key for the selected order, such as a rank, come last. */
const createLineupSorter =
  <Lineup>(getKeys: (lineup: Lineup) => SortKeys) =>
  (lineups: readonly Lineup[], order: LineupsSortOrders): Lineup[] =>
    lineups
      .map((lineup) => ({ lineup, keys: getKeys(lineup) }))
      .sort((a, b) => compareSortKeys(a.keys, b.keys, order))
      .map(({ lineup }) => lineup);

/** Parses a number that the server may have sent as a string. A missing one counts as 0. */
const toNumber = (value?: number | string) => Number.parseFloat(String(value)) || 0;

export const sortLineups = createLineupSorter(({ lineup, competition }: FootballLineup) => ({
  name: competition?.DisplayName,
  [bestCurrentScore]: -toNumber(lineup.Score),
  [bestPossibleScore]: -toNumber(lineup.MaxScore),
  [bestRank]: lineup.Rank,
  [bestPossibleRank]: lineup.MaxRank,
  [highestLivePower]: -toNumber(lineup.LivePower),
}));

/** Sorts basketball and baseball lineups. */
export const sortGenericLineups = createLineupSorter(({ lineup, division }: AmericanLineup) => ({
  name: division?.displayName,
  [bestCurrentScore]: -(lineup.score ?? 0),
  [bestRank]: lineup.rank,
}));

export const sortLongTermLeagues = createLineupSorter(({ league, currentRanking }: LongTermLeagueRecord) => {
  const { rank, totalScore } = currentRanking.leaderboard;
  return {
    name: league.name,
    [bestCurrentScore]: -toNumber(totalScore),
    [bestPossibleScore]: -toNumber(totalScore),
    [bestRank]: rank,
    [bestPossibleRank]: rank,
    [highestLivePower]: rank,
  };
});
