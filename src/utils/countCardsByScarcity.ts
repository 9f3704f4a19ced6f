import { UppercaseScarcities } from '@/constants/scarcities';
import type { OwnedCardRecord } from '@/records/cards';

/** In the order in which they are shown. Common cards count nowhere. */
export const COUNTED_SCARCITIES = {
  customSeries: UppercaseScarcities.CustomSeries,
  limited: UppercaseScarcities.Limited,
  rare: UppercaseScarcities.Rare,
  superRare: UppercaseScarcities.SuperRare,
  unique: UppercaseScarcities.Unique,
};
type Counter = keyof typeof COUNTED_SCARCITIES;

export const countCardsByScarcity = (cards: readonly OwnedCardRecord[]): Record<Counter, number> => {
  const counters = { customSeries: 0, limited: 0, rare: 0, superRare: 0, unique: 0 };
  for (const name of Object.keys(counters) as Counter[]) {
    counters[name] = cards.filter(({ card }) => card.Scarcity === COUNTED_SCARCITIES[name]).length;
  }
  return counters;
};
