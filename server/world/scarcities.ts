import { UppercaseScarcities } from '@/constants/scarcities';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
/** Those that cards of this world have. */
export const CARD_SCARCITIES = [Limited, Rare, SuperRare, Unique] as const;
export type CardScarcity = (typeof CARD_SCARCITIES)[number];

/** Something for each of them, in this order. */
export const forEachScarcity = <Value>(make: (scarcity: CardScarcity) => Value) =>
  CARD_SCARCITIES.map(make) as [Value, Value, Value, Value];
