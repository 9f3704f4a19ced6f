import type { ManagerPerformanceRecord } from '@/records/results';
import type { BoxStatistics } from '@/records/rewards';
import { counted, grouped } from '../core/groups';
import type { Gameweek } from '../world/gameweeks';
import { entriesOfManager, type Entry } from '../world/leaderboards';
import type { Manager } from '../world/managers';
import { rewardsOf } from '../world/rewards';
import { CARD_SCARCITIES } from '../world/scarcities';
import { listedManager } from './manager';
import { amounts } from './price';

const TIERS = [0, 1, 2, 3, 4, 5];

/** The cards that lineups have won, by scarcity, and how many of each tier. */
export const cardsWon = (entries: Entry[]) => {
  const cards = entries.flatMap(({ prize }) => prize?.cards ?? []);
  const rows = CARD_SCARCITIES.map((name) => [name, cards.filter(({ scarcity }) => scarcity === name)] as const);
  return Object.fromEntries(
    rows
      .filter(([, own]) => own.length)
      .map(([name, own]) => [
        name,
        { total: own.length, tiers: TIERS.map((tier) => own.filter((card) => card.tier === tier).length) },
      ]),
  );
};

/** The boxes that lineups have won, by quality, and how many of each scarcity: that of the lineup's division. */
const boxesWon = (entries: Entry[]): BoxStatistics['probabilisticBundleRewards'] => {
  const boxes = entries.flatMap(({ lineup, prize }) =>
    (prize?.boxes ?? []).map((quality) => [quality, lineup.division.scarcity ?? CARD_SCARCITIES[0]] as const),
  );
  return Object.fromEntries(
    [...grouped(boxes)].map(([quality, scarcities]) => [
      quality,
      {
        total: scarcities.length,
        scarcities: [...counted(scarcities)].map(([scarcity, count]) => ({ scarcity, count })),
      },
    ]),
  );
};

/** What managers have won in a gameweek, in the order in which they are given. Who has won most money ranks first. */
export const managersPerformance = (
  managers: Manager[],
  gameweek: Gameweek,
  now: number,
): ManagerPerformanceRecord[] => {
  const all = managers.map((manager) => {
    const entries = entriesOfManager(manager, gameweek, now);
    return { manager, entries, eth: rewardsOf(entries).eth };
  });
  const byMoney = [...all].sort((a, b) => b.eth - a.eth);
  return all.map((one) => ({
    manager: listedManager(one.manager),
    rank: byMoney.indexOf(one) + 1,
    ethEarned: amounts(one.eth).eth,
    rewards: cardsWon(one.entries),
    probabilisticBundleRewards: boxesWon(one.entries),
  }));
};
