import { UppercaseScarcities } from '@/constants/scarcities';
import { getScarcityCardIcon } from '@/utils/scarcities';
import type { TextKey } from './translate';

const SCARCITY_NAME_KEYS = {
  CommonCard: `scarcities.${UppercaseScarcities.Common}`,
  LimitedCard: `scarcities.${UppercaseScarcities.Limited}`,
  MultiCard: 'app.mixed',
  RareCard: `scarcities.${UppercaseScarcities.Rare}`,
  SuperRareCard: `scarcities.${UppercaseScarcities.SuperRare}`,
  UniqueCard: `scarcities.${UppercaseScarcities.Unique}`,
} as const satisfies Record<ReturnType<typeof getScarcityCardIcon>, TextKey>;

/**
 * Returns the translation key for the name of a scarcity or rarity. Accepts any spelling, such as "SUPER_RARE" or
 * "super rare".
 */
export const getScarcityNameKey = (scarcity?: string | null): TextKey =>
  SCARCITY_NAME_KEYS[getScarcityCardIcon(scarcity)];
