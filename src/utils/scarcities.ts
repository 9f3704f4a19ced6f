import { Rarities, UppercaseScarcities } from '@/constants/scarcities';

// The first word found decides, so "super rare" stands before "rare".
const WORDS = [
  ['limited', UppercaseScarcities.Limited, Rarities.Limited],
  ['super rare', UppercaseScarcities.SuperRare, Rarities.SuperRare],
  ['rare', UppercaseScarcities.Rare, Rarities.Rare],
  ['unique', UppercaseScarcities.Unique, Rarities.Unique],
] as const;

const findWord = (label?: string | null) => WORDS.find(([word]) => label?.toLowerCase().includes(word));

/** The scarcity that the name of a competition, leaderboard or reward speaks of. */
export const getScarcityFromLabel = (label?: string | null): UppercaseScarcities =>
  findWord(label)?.[1] ?? UppercaseScarcities.Common;

export const getRarityFromLabel = (label?: string | null): Rarities => findWord(label)?.[2] ?? Rarities.Common;
