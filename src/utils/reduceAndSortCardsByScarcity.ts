import type { CardRecord } from '@/records/cards';

const SCARCITY_ORDER = ['LIMITED', 'RARE', 'SUPER RARE'];
const getScarcityRank = (scarcity: string) =>
  SCARCITY_ORDER.includes(scarcity) ? SCARCITY_ORDER.indexOf(scarcity) : SCARCITY_ORDER.length;

/** Returns the number of cards of each scarcity: first limited, rare and super rare, then all others. */
export const reduceAndSortCardsByScarcity = (cards: readonly Pick<CardRecord, 'Scarcity'>[]) => {
  const countByScarcity = new Map<string, number>();
  for (const { Scarcity } of cards) countByScarcity.set(Scarcity, (countByScarcity.get(Scarcity) ?? 0) + 1);
  return [...countByScarcity]
    .map(([scarcity, count]) => ({ cards: count, scarcity }))
    .sort((a, b) => getScarcityRank(a.scarcity) - getScarcityRank(b.scarcity));
};
