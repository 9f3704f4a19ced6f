import { UppercaseScarcities } from '@/constants/scarcities';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
/** Scarcities of the cards in the local API. */
export const CARD_SCARCITIES = [Limited, Rare, SuperRare, Unique] as const;
export type CardScarcity = (typeof CARD_SCARCITIES)[number];

/** Returns a value for each scarcity, in the order of `CARD_SCARCITIES`. */
export const mapScarcities = <Value>(getValue: (scarcity: CardScarcity) => Value) =>
  CARD_SCARCITIES.map(getValue) as [Value, Value, Value, Value];
