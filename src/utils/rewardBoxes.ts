import { Scarcities, UppercaseScarcities } from '@/constants/scarcities';
import type { BoxReward, BoxRewardCounts } from '@/records/rewards';

export const getRewardsBoxesTotalFromRewards = (boxes: readonly BoxReward[]): number =>
  boxes.reduce((sum, { count }) => sum + (count ?? 0), 0);

const getBoxes = ({ probabilisticBundleRewards }: BoxRewardCounts) =>
  Object.values(probabilisticBundleRewards ?? {}).filter((boxes) => !!boxes);

export const getRewardsBoxesTotal = (statistics: BoxRewardCounts): number =>
  getBoxes(statistics).reduce((sum, { total = 0 }) => sum + total, 0);

const DISPLAYED_SCARCITIES = ['Limited', 'Rare', 'SuperRare', 'Unique'] as const;

/** Returns the number of cards in the boxes by scarcity: "Limited x5  |  Unique x1". */
export const getRewardsBoxesTotalString = (statistics: BoxRewardCounts): string => {
  const cards = getBoxes(statistics).flatMap(({ scarcities }) => scarcities ?? []);
  return DISPLAYED_SCARCITIES.flatMap((name) => {
    const cardsOfScarcity = cards.filter(({ scarcity }) => scarcity === UppercaseScarcities[name]);
    const sum = cardsOfScarcity.reduce((total, { count }) => total + (count ?? 0), 0);
    return sum ? [`${Scarcities[name]} x${sum}`] : [];
  }).join('  |  ');
};
