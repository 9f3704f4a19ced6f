import { memoize } from '../core/memory';
import { allLineups } from './chosenLineups';
import { prizeOf, type Division, type Prize } from './divisions';
import type { Gameweek } from './gameweeks';
import { lineupScoreOf, type Lineup } from './lineups';
import type { Manager } from './managers';

export interface LeaderboardEntry {
  lineup: Lineup;
  score: number;
  rank: number;
  /** The prize for the current rank, if the lineup wins one. */
  prize?: Prize;
  coins: number;
}

const getCoinReward = ({ coins }: Division, score: number) =>
  coins.reduce(
    (maxReward, { score: requiredScore, reward }) => (score >= requiredScore ? Math.max(maxReward, reward) : maxReward),
    0,
  );

/** Returns all lineups of a gameweek, highest score first, each with its rank in its division. */
export const entriesOf = memoize(
  40,
  (gameweek: Gameweek, now: number): LeaderboardEntry[] => {
    const ranks = new Map<Division, number>();
    return allLineups(gameweek, now)
      .map((lineup) => ({ lineup, score: lineupScoreOf(lineup, now) }))
      .sort((a, b) => b.score - a.score)
      .map(({ lineup, score }) => {
        const rank = (ranks.get(lineup.division) ?? 0) + 1;
        ranks.set(lineup.division, rank);
        const prize = score > 0 ? prizeOf(lineup.division, rank) : undefined;
        return { lineup, score, rank, prize, coins: getCoinReward(lineup.division, score) };
      });
  },
  ({ sport, number, end }, now) => `${sport} ${number} ${Math.min(now, end)}`,
);

/** Returns a division's entries, highest score first. */
export const leaderboardOf = (division: Division, gameweek: Gameweek, now: number) =>
  entriesOf(gameweek, now).filter(({ lineup }) => lineup.division === division);

export const entriesOfManager = (manager: Manager, gameweek: Gameweek, now: number) =>
  entriesOf(gameweek, now).filter(({ lineup }) => lineup.manager === manager);

/** Lineups need at least this score to win a prize, whatever their rank. */
const MIN_WINNING_SCORE = 0.01;
/**
 * Returns a division's reward steps, highest first, with the score that each one requires. The last step is for lineups
 * that win nothing.
 */
export const rewardStepsOf = (division: Division, gameweek: Gameweek, now: number) => {
  const entries = leaderboardOf(division, gameweek, now);
  const firstRankWithoutPrize = (division.prizes.at(-1)?.to ?? 0) + 1;
  return [
    ...division.prizes.map((step) => ({
      ...step,
      toScore: Math.max(MIN_WINNING_SCORE, entries[step.to - 1]?.score ?? 0),
    })),
    { to: Math.max(firstRankWithoutPrize, entries.length), prize: {}, toScore: 0 },
  ];
};
