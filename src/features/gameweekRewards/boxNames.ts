import { BoxQuality } from '@/constants/rewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { TextKey } from '@/i18n/translate';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';

// The scarcity and quality of a box can only be derived from its name, such as "super rare lite".

/** Returns the scarcity of a box. Defaults to limited if its name doesn't contain a scarcity. */
export const getBoxScarcity = (name: string): UppercaseScarcities => {
  const scarcity = getScarcityFromLabel(name);
  return scarcity === UppercaseScarcities.Common ? UppercaseScarcities.Limited : scarcity;
};

const BOX_QUALITY_KEYWORDS = [
  [BoxQuality.Lite, 'lite'],
  [BoxQuality.Standard, 'standard'],
  [BoxQuality.Premium, 'premium'],
] as const;

/** Returns a title such as "Super rare lite box". Leaves out the scarcity or quality if the name doesn't contain it. */
export const getBoxTitle = (name: string, translate: (key: TextKey) => string): string => {
  const scarcity = getScarcityFromLabel(name);
  const quality = BOX_QUALITY_KEYWORDS.find(([, keyword]) => name.toLowerCase().includes(keyword))?.[1];
  const titleWords = [
    scarcity !== UppercaseScarcities.Common && translate(`scarcities.${scarcity}`),
    quality && translate(`gwCenter.rewards.lootBoxes.${quality}`),
  ];
  return upperFirst(titleWords.filter(Boolean).join(' '));
};
