import type { ManagerPerformanceRecord } from '@/records/results';
import type { BoxRewardCounts } from '@/records/rewards';
import { countByValue, groupBy } from '../core/groups';
import type { Gameweek } from '../world/gameweeks';
import { entriesOfManager, type LeaderboardEntry } from '../world/leaderboards';
import type { Manager } from '../world/managers';
import { sumRewards } from '../world/rewards';
import { CARD_SCARCITIES } from '../world/scarcities';
import { toManagerSummary } from './manager';
import { toCurrencyValues } from './price';

const REWARD_TIERS = [0, 1, 2, 3, 4, 5];

/** Counts the cards that lineups have won, by scarcity and tier. */
export const cardsWon = (entries: LeaderboardEntry[]) => {
  const cards = entries.flatMap(({ prize }) => prize?.cards ?? []);
  const cardsByScarcity = CARD_SCARCITIES.map(
    (name) => [name, cards.filter(({ scarcity }) => scarcity === name)] as const,
  );
  return Object.fromEntries(
    cardsByScarcity
      .filter(([, wonCards]) => wonCards.length)
      .map(([name, wonCards]) => [
        name,
        {
          total: wonCards.length,
          tiers: REWARD_TIERS.map((tier) => wonCards.filter((card) => card.tier === tier).length),
        },
      ]),
  );
};

/** Counts the boxes that lineups have won, by quality and scarcity. A box has the scarcity of the lineup's division. */
const countBoxesWon = (entries: LeaderboardEntry[]): BoxRewardCounts['probabilisticBundleRewards'] => {
  const boxes = entries.flatMap(({ lineup, prize }) =>
    (prize?.boxes ?? []).map((quality) => [quality, lineup.division.scarcity ?? CARD_SCARCITIES[0]] as const),
  );
  return Object.fromEntries(
    [...groupBy(boxes)].map(([quality, scarcities]) => [
      quality,
      {
        total: scarcities.length,
        scarcities: [...countByValue(scarcities)].map(([scarcity, count]) => ({ scarcity, count })),
      },
    ]),
  );
};

/**
 * Returns what each manager won in a gameweek, in the order of `managers`. Rank 1 is the manager who won the most ETH.
 */
export const managersPerformance = (
  managers: Manager[],
  gameweek: Gameweek,
  now: number,
): ManagerPerformanceRecord[] => {
  const results = managers.map((manager) => {
    const entries = entriesOfManager(manager, gameweek, now);
    return { manager, entries, eth: sumRewards(entries).eth };
  });
  const rankedResults = [...results].sort((a, b) => b.eth - a.eth);
  return results.map((result) => ({
    manager: toManagerSummary(result.manager),
    rank: rankedResults.indexOf(result) + 1,
    ethEarned: toCurrencyValues(result.eth).eth,
    rewards: cardsWon(result.entries),
    probabilisticBundleRewards: countBoxesWon(result.entries),
  }));
};
