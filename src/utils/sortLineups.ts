import { LineupsSortOrders } from '@/constants/sortOrders';
import type { FootballLineup, LongTermLeagueRecord, AmericanLineup } from '@/records/results';
import { compareTexts } from './sorting';

const { alphabetical, bestCurrentScore, bestPossibleRank, bestPossibleScore, bestRank, highestLivePower } =
  LineupsSortOrders;

/** What a lineup is compared by: its name, and for each order a value of which the lowest comes first. */
type Keys = { name?: string } & Partial<Record<LineupsSortOrders, number>>;
/** Among equals the names decide here. */
const THEN_BY_NAME: readonly LineupsSortOrders[] = [bestRank, bestPossibleRank, highestLivePower];

const compare = (a: Keys, b: Keys, order: LineupsSortOrders) => {
  if (order === alphabetical) return compareTexts(a.name, b.name);
  const [first, second] = [a[order], b[order]];
  if (first === undefined || second === undefined) return 0;
  return first - second || (THEN_BY_NAME.includes(order) ? compareTexts(a.name, b.name) : 0);
};

/** An order that the lineups have no value for leaves them as they are. */
const sorting =
  <Lineup>(keysOf: (lineup: Lineup) => Keys) =>
  (lineups: readonly Lineup[], order: LineupsSortOrders): Lineup[] =>
    lineups
      .map((lineup) => ({ lineup, keys: keysOf(lineup) }))
      .sort((a, b) => compare(a.keys, b.keys, order))
      .map(({ lineup }) => lineup);

/** Some figures come as text. */
const numberIn = (figure?: number | string) => Number.parseFloat(String(figure));

export const sortLineups = sorting(({ lineup, competition }: FootballLineup) => ({
  name: competition?.DisplayName,
  [bestCurrentScore]: -numberIn(lineup.Score),
  [bestPossibleScore]: -numberIn(lineup.MaxScore),
  [bestRank]: lineup.Rank,
  [bestPossibleRank]: lineup.MaxRank,
  [highestLivePower]: -numberIn(lineup.LivePower),
}));

/** Of basketball and baseball. */
export const sortGenericLineups = sorting(({ lineup, division }: AmericanLineup) => ({
  name: division?.displayName,
  [bestCurrentScore]: -(lineup.score ?? 0),
  [bestRank]: lineup.rank,
}));

export const sortLongTermLeagues = sorting(({ league, currentRanking }: LongTermLeagueRecord) => {
  const { rank, totalScore } = currentRanking.leaderboard;
  return {
    name: league.name,
    [bestCurrentScore]: -totalScore,
    [bestPossibleScore]: -totalScore,
    [bestRank]: rank,
    [bestPossibleRank]: rank,
    [highestLivePower]: rank,
  };
});
