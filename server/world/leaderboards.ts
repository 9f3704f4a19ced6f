import { remembered } from '../core/memory';
import { allLineups } from './chosenLineups';
import { prizeOf, type Division, type Prize } from './divisions';
import type { Gameweek } from './gameweeks';
import { lineupScoreOf, type Lineup } from './lineups';
import type { Manager } from './managers';

export interface Entry {
  lineup: Lineup;
  score: number;
  rank: number;
  /** What it wins as things stand. */
  prize?: Prize;
  coins: number;
}

const coinsOf = ({ coins }: Division, score: number) =>
  coins.reduce((sum, { score: from, reward }) => (score >= from ? Math.max(sum, reward) : sum), 0);

/** Every lineup of a gameweek with its score and its rank in its division. */
export const entriesOf = remembered(
  40,
  (gameweek: Gameweek, now: number): Entry[] => {
    const ranks = new Map<Division, number>();
    return allLineups(gameweek, now)
      .map((lineup) => ({ lineup, score: lineupScoreOf(lineup, now) }))
      .sort((a, b) => b.score - a.score)
      .map(({ lineup, score }) => {
        const rank = (ranks.get(lineup.division) ?? 0) + 1;
        ranks.set(lineup.division, rank);
        const prize = score > 0 ? prizeOf(lineup.division, rank) : undefined;
        return { lineup, score, rank, prize, coins: coinsOf(lineup.division, score) };
      });
  },
  ({ sport, number, end }, now) => `${sport} ${number} ${Math.min(now, end)}`,
);

/** One division's, the best first. */
export const leaderboardOf = (division: Division, gameweek: Gameweek, now: number) =>
  entriesOf(gameweek, now).filter(({ lineup }) => lineup.division === division);

export const entriesOfManager = (manager: Manager, gameweek: Gameweek, now: number) =>
  entriesOf(gameweek, now).filter(({ lineup }) => lineup.manager === manager);

/** The least that wins anything, whoever else has no points. */
const LEAST = 0.01;
/** What each step of a division's rewards asks for, the highest first. On the last one stand all who win nothing. */
export const rewardSteps = (division: Division, gameweek: Gameweek, now: number) => {
  const table = leaderboardOf(division, gameweek, now);
  const behind = (division.prizes.at(-1)?.to ?? 0) + 1;
  return [
    ...division.prizes.map((step) => ({ ...step, toScore: Math.max(LEAST, table[step.to - 1]?.score ?? 0) })),
    { to: Math.max(behind, table.length), prize: {}, toScore: 0 },
  ];
};
