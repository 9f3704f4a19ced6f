import { Currencies } from '@/constants/currencies';
import type { HistoricalPerformanceEntryRecord, PrizePoolRecord, RewardMoneyRecord } from '@/records/lineupHistory';
import { roundTo, sum } from '../core/numbers';
import { prizeOf, type Division } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { getGameweek, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { cardScoreOf, isWithinCap, lineupScoreOf, getScoreMultiplier, type ScoredLineup } from '../world/lineups';
import { getPlayerCost } from '../world/prospects';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toCurrencyValues } from './price';

const moneyReward = (eth = 0): RewardMoneyRecord => {
  const { usd, eur } = toCurrencyValues(eth);
  return {
    primary: { price: String(usd), currency: Currencies.usd },
    secondary: { price: String(eur), currency: Currencies.eur },
  };
};

/**
 * Returns a division's prizes, with the average scores that won them two gameweeks earlier. Returns `undefined` if the
 * division is closed.
 */
export const prizePool = (
  division: Division,
  { sport, number }: Gameweek,
  now: number,
): PrizePoolRecord | undefined => {
  if (!division.isOpen) return undefined;
  const leaderboard = leaderboardOf(division, getGameweek(sport, number - 2), now);
  return {
    lineups: leaderboard.length,
    cards: division.prizes.map(({ to, prize }, i) => {
      const minRank = (division.prizes[i - 1]?.to ?? 0) + 1;
      const scores = leaderboard.slice(minRank - 1, to).map(({ score }) => score);
      return {
        min_rank: minRank,
        max_rank: to,
        min_score: scores.length ? sum(scores) / scores.length : -1,
        moneyReward: moneyReward(prize.eth),
        cardRewards: prize.cards ?? null,
      };
    }),
  };
};

/**
 * Returns the score that is rewarded regardless of rank. It is `null` in divisions without a cap and in every fifth
 * gameweek.
 */
const getBountyThreshold = ({ cap }: Division, { number }: Gameweek) => (cap && number % 5 ? 270 : null);

/**
 * Returns the entries that a lineup is compared with. Entries without points are left out because they never win
 * anything.
 */
const getScoringEntries = (division: Division, gameweek: Gameweek, now: number) =>
  leaderboardOf(division, gameweek, now).filter(({ score }) => score > 0);

/** Returns the lowest score that won each reward tier, by scarcity. */
const getTierThresholds = (division: Division, gameweek: Gameweek, now: number) => {
  const leaderboard = getScoringEntries(division, gameweek, now);
  const thresholds: Record<string, (number | null)[]> = {};
  for (const [i, { to, prize }] of division.prizes.entries()) {
    const winners = leaderboard.slice(division.prizes[i - 1]?.to ?? 0, to);
    for (const { scarcity, tier } of prize.cards ?? []) {
      const tierScores = (thresholds[scarcity] ??= [null, null, null, null]);
      tierScores[tier] = winners.at(-1)?.score ?? null;
    }
  }
  return thresholds;
};

/** Returns how a lineup would have done in a past gameweek. */
export const toPastPerformance = (
  lineup: ScoredLineup,
  division: Division,
  now: number,
): HistoricalPerformanceEntryRecord => {
  const { cards, gameweek } = lineup;
  const totalScore = lineupScoreOf(lineup, now);
  const leaderboard = getScoringEntries(division, gameweek, now);
  const rank = leaderboard.filter(({ score }) => score > totalScore).length + 1;
  // A lineup that ranks below all entries with points wins nothing, even if prizes are left.
  const prize = rank <= leaderboard.length ? prizeOf(division, rank) : undefined;
  const costs = new Map(cards.map((card) => [card, getPlayerCost(card.player, gameweek.start)]));
  return {
    gwNumber: gameweek.number,
    totalScore,
    totalCost: sum([...costs.values()]),
    isValidForCap: isWithinCap(cards, division, gameweek.start),
    bountyThreshold: getBountyThreshold(division, gameweek),
    tierScoreThresholds: getTierThresholds(division, gameweek, now),
    ranking: { rank, rewards: { money: moneyReward(prize?.eth), cards: prize?.cards ?? null, coins: 0 } },
    lineup: Object.fromEntries(
      cards.map((card) => {
        const [game] = gamesOfPlayer(card.player, gameweek.number, now);
        const score = cardScoreOf(card, gameweek, now) * getScoreMultiplier(lineup, card);
        return [
          card.slug,
          {
            stats: game ? toFootballPlayerStats(card.player, game, now) : { GameId: '' },
            score: roundTo(score, 2),
            cost: costs.get(card),
          },
        ];
      }),
    ),
  };
};
