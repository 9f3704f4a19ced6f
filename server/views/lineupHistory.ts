import { Currencies } from '@/constants/currencies';
import type { HistoricalPerformanceEntryRecord, PrizePoolRecord, RewardMoneyRecord } from '@/records/lineupHistory';
import { rounded, sum } from '../core/numbers';
import { prizeOf, type Division } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { gameweekOf, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { cardScoreOf, isAffordable, lineupScoreOf, multiplierOf, type ScoredLineup } from '../world/lineups';
import { costOf } from '../world/prospects';
import { footballStats } from './footballStats';
import { amounts } from './price';

const moneyReward = (eth = 0): RewardMoneyRecord => {
  const { usd, eur } = amounts(eth);
  return {
    primary: { price: String(usd), currency: Currencies.usd },
    secondary: { price: String(eur), currency: Currencies.eur },
  };
};

/** By the gameweek before. A closed division has none. */
export const prizePool = (
  division: Division,
  { sport, number }: Gameweek,
  now: number,
): PrizePoolRecord | undefined => {
  if (!division.isOpen) return undefined;
  const table = leaderboardOf(division, gameweekOf(sport, number - 2), now);
  return {
    lineups: table.length,
    cards: division.prizes.map(({ to, prize }, i) => {
      const from = (division.prizes[i - 1]?.to ?? 0) + 1;
      const scores = table.slice(from - 1, to).map(({ score }) => score);
      return {
        min_rank: from,
        max_rank: to,
        min_score: scores.length ? sum(scores) / scores.length : -1,
        moneyReward: moneyReward(prize.eth),
        cardRewards: prize.cards ?? null,
      };
    }),
  };
};

/** The scores that capped divisions reward whatever the rank; now and then there is none. */
const bountyOf = ({ cap }: Division, { number }: Gameweek) => (cap && number % 5 ? 270 : null);

/** Whom a lineup is held against. Without points nothing is won, however few took part. */
const scorersOf = (division: Division, gameweek: Gameweek, now: number) =>
  leaderboardOf(division, gameweek, now).filter(({ score }) => score > 0);

/** What each tier has asked for: the score of the last one who won it. */
const tierScores = (division: Division, gameweek: Gameweek, now: number) => {
  const table = scorersOf(division, gameweek, now);
  const thresholds: Record<string, (number | null)[]> = {};
  for (const [i, { to, prize }] of division.prizes.entries()) {
    const winners = table.slice(division.prizes[i - 1]?.to ?? 0, to);
    for (const { scarcity, tier } of prize.cards ?? []) {
      const list = (thresholds[scarcity] ??= [null, null, null, null]);
      list[tier] = winners.at(-1)?.score ?? null;
    }
  }
  return thresholds;
};

/** What a lineup would have done in its gameweek. */
export const pastPerformance = (
  lineup: ScoredLineup,
  division: Division,
  now: number,
): HistoricalPerformanceEntryRecord => {
  const { cards, gameweek } = lineup;
  const totalScore = lineupScoreOf(lineup, now);
  const table = scorersOf(division, gameweek, now);
  const rank = table.filter(({ score }) => score > totalScore).length + 1;
  // Behind all of them nothing was won either, however few they were.
  const prize = rank <= table.length ? prizeOf(division, rank) : undefined;
  const costs = new Map(cards.map((card) => [card, costOf(card.player, gameweek.start)]));
  return {
    gwNumber: gameweek.number,
    totalScore,
    totalCost: sum([...costs.values()]),
    isValidForCap: isAffordable(cards, division, gameweek.start),
    bountyThreshold: bountyOf(division, gameweek),
    tierScoreThresholds: tierScores(division, gameweek, now),
    ranking: { rank, rewards: { money: moneyReward(prize?.eth), cards: prize?.cards ?? null, coins: 0 } },
    lineup: Object.fromEntries(
      cards.map((card) => {
        const [game] = gamesOfPlayer(card.player, gameweek.number, now);
        const score = cardScoreOf(card, gameweek, now) * multiplierOf(lineup, card);
        return [
          card.slug,
          {
            stats: game ? footballStats(card.player, game, now) : { GameId: '' },
            score: rounded(score, 2),
            cost: costs.get(card),
          },
        ];
      }),
    ),
  };
};
