import { Rarities, SCARCITIES_SUPPLY, TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { CardRecord } from '@/records/cards';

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

/** How many cards there are of a scarcity; -1 where they are not counted, as for common cards. */
export const getSupplyFromScarcity = (
  scarcity: UppercaseScarcities | null | undefined,
  sport: Sports = Sports.VexaloFootball,
): number => SCARCITIES_SUPPLY[sport]?.[scarcity as TradableUppercaseScarcities] ?? -1;

/** "12/1000"; the number alone where the cards are not counted. */
export const getSerialText = (
  { SerialNumber, Scarcity }: Pick<CardRecord, 'SerialNumber' | 'Scarcity'>,
  sport?: Sports,
): string => {
  const supply = getSupplyFromScarcity(Scarcity, sport);
  return supply > 0 ? `${SerialNumber ?? ''}/${supply}` : String(SerialNumber ?? '');
};

const CARD_ICONS = [
  [/limited/i, 'LimitedCard'],
  [/super[ _]?rare/i, 'SuperRareCard'],
  [/rare/i, 'RareCard'],
  [/unique/i, 'UniqueCard'],
  [/common/i, 'CommonCard'],
  [/mix|custom ?series/i, 'MultiCard'],
] as const;

/** The name of a scarcity's card icon. It takes scarcities and rarities in any spelling. */
export const getScarcityCardIcon = (label?: string | null) =>
  CARD_ICONS.find(([word]) => label && word.test(label))?.[1] ?? 'CommonCard';
