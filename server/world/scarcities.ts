import { UppercaseScarcities } from '@/constants/scarcities';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
/** Those that cards of this world have. */
export type CardScarcity = typeof Limited | typeof Rare | typeof SuperRare | typeof Unique;
export const CARD_SCARCITIES: readonly CardScarcity[] = [Limited, Rare, SuperRare, Unique];
