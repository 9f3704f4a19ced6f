import type { CardRecord } from '@/records/cards';

const FIRST = ['LIMITED', 'RARE', 'SUPER RARE'];
const rankOf = (scarcity: string) => (FIRST.includes(scarcity) ? FIRST.indexOf(scarcity) : FIRST.length);

/** How many cards there are of each scarcity, the most common ones first. */
export const reduceAndSortCardsByScarcity = (cards: readonly Pick<CardRecord, 'Scarcity'>[]) => {
  const counts = new Map<string, number>();
  for (const { Scarcity } of cards) counts.set(Scarcity, (counts.get(Scarcity) ?? 0) + 1);
  return [...counts]
    .map(([scarcity, count]) => ({ cards: count, scarcity }))
    .sort((a, b) => rankOf(a.scarcity) - rankOf(b.scarcity));
};
