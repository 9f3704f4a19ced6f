import { UppercaseScarcities } from '@/constants/scarcities';
import { getScarcityCardIcon } from '@/utils/scarcities';
import type { TextKey } from './translate';

const NAMES = {
  CommonCard: `scarcities.${UppercaseScarcities.Common}`,
  LimitedCard: `scarcities.${UppercaseScarcities.Limited}`,
  MultiCard: 'app.mixed',
  RareCard: `scarcities.${UppercaseScarcities.Rare}`,
  SuperRareCard: `scarcities.${UppercaseScarcities.SuperRare}`,
  UniqueCard: `scarcities.${UppercaseScarcities.Unique}`,
} as const satisfies Record<ReturnType<typeof getScarcityCardIcon>, TextKey>;

/** The text for what a card's icon shows. It takes scarcities and rarities in any spelling. */
export const getScarcityNameKey = (label?: string | null): TextKey => NAMES[getScarcityCardIcon(label)];
