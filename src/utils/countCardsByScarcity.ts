import { UppercaseScarcities } from '@/constants/scarcities';
import type { OwnedCardRecord } from '@/records/cards';

/** Scarcities in display order. Common cards aren't counted. */
export const COUNTED_SCARCITIES = {
  customSeries: UppercaseScarcities.CustomSeries,
  limited: UppercaseScarcities.Limited,
  rare: UppercaseScarcities.Rare,
  superRare: UppercaseScarcities.SuperRare,
  unique: UppercaseScarcities.Unique,
};
type ScarcityKey = keyof typeof COUNTED_SCARCITIES;

export const countCardsByScarcity = (cards: readonly OwnedCardRecord[]): Record<ScarcityKey, number> => {
  const cardCounts = { customSeries: 0, limited: 0, rare: 0, superRare: 0, unique: 0 };
  for (const key of Object.keys(cardCounts) as ScarcityKey[]) {
    cardCounts[key] = cards.filter(({ card }) => card.Scarcity === COUNTED_SCARCITIES[key]).length;
  }
  return cardCounts;
};
