import type { BoxQuality } from '@/constants/rewards';
import type { ManagerPerformanceRecord } from '@/records/results';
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

const boxesWon = (boxes: Partial<Record<BoxQuality, number>>) =>
  Object.fromEntries(Object.entries(boxes).map(([quality, total]) => [quality, { total, scarcities: [] }]));

/** What managers have won in a gameweek, in the order in which they are given. Who has won most money ranks first. */
export const managersPerformance = (
  managers: Manager[],
  gameweek: Gameweek,
  now: number,
): ManagerPerformanceRecord[] => {
  const all = managers.map((manager) => {
    const entries = entriesOfManager(manager, gameweek, now);
    return { manager, entries, rewards: rewardsOf(entries) };
  });
  const byMoney = [...all].sort((a, b) => b.rewards.eth - a.rewards.eth);
  return all.map((one) => ({
    manager: listedManager(one.manager),
    rank: byMoney.indexOf(one) + 1,
    ethEarned: amounts(one.rewards.eth).eth,
    rewards: cardsWon(one.entries),
    probabilisticBundleRewards: boxesWon(one.rewards.boxes),
  }));
};
