import { BoxQuality } from '@/constants/rewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { TextKey } from '@/i18n/translate';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';

// A box is known by its name alone, such as "super rare lite".

/** A box of no known scarcity counts as a limited one. */
export const getBoxScarcity = (name: string): UppercaseScarcities => {
  const scarcity = getScarcityFromLabel(name);
  return scarcity === UppercaseScarcities.Common ? UppercaseScarcities.Limited : scarcity;
};

const QUALITIES = [
  [BoxQuality.Lite, 'lite'],
  [BoxQuality.Standard, 'standard'],
  [BoxQuality.Premium, 'premium'],
] as const;

/** "Super rare lite box". What the name doesn't tell is left out. */
export const getBoxTitle = (name: string, translate: (key: TextKey) => string): string => {
  const scarcity = getScarcityFromLabel(name);
  const quality = QUALITIES.find(([, word]) => name.toLowerCase().includes(word))?.[1];
  const words = [
    scarcity !== UppercaseScarcities.Common && translate(`scarcities.${scarcity}`),
    quality && translate(`gwCenter.rewards.lootBoxes.${quality}`),
  ];
  return upperFirst(words.filter(Boolean).join(' '));
};
