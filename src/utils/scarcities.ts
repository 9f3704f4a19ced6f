import { Rarities, SCARCITIES_SUPPLY, TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { CardRecord } from '@/records/cards';

// The first match counts, so "super rare" has to come before "rare".
const SCARCITY_NAMES = [
  ['limited', UppercaseScarcities.Limited, Rarities.Limited],
  ['super rare', UppercaseScarcities.SuperRare, Rarities.SuperRare],
  ['rare', UppercaseScarcities.Rare, Rarities.Rare],
  ['unique', UppercaseScarcities.Unique, Rarities.Unique],
] as const;

const findScarcity = (label?: string | null) => SCARCITY_NAMES.find(([word]) => label?.toLowerCase().includes(word));

/** Finds the scarcity in the name of a competition, leaderboard or reward. */
export const getScarcityFromLabel = (label?: string | null): UppercaseScarcities =>
  findScarcity(label)?.[1] ?? UppercaseScarcities.Common;

export const getRarityFromLabel = (label?: string | null): Rarities => findScarcity(label)?.[2] ?? Rarities.Common;

/**
 * Returns the number of cards of a scarcity that exist per player and season. -1 if there is no fixed number, as for
 * common cards.
 */
export const getSupplyFromScarcity = (
  scarcity: UppercaseScarcities | null | undefined,
  sport: Sports = Sports.VexaloFootball,
): number => SCARCITIES_SUPPLY[sport]?.[scarcity as TradableUppercaseScarcities] ?? -1;

/** Returns a serial number such as "12/1000", or only "12" if the number of cards isn't fixed. */
export const getSerialNumberText = (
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

/** Returns the icon for a scarcity or rarity, in any spelling. */
export const getScarcityCardIcon = (label?: string | null) =>
  CARD_ICONS.find(([word]) => label && word.test(label))?.[1] ?? 'CommonCard';
