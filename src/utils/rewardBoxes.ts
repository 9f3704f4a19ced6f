import { Scarcities, UppercaseScarcities } from '@/constants/scarcities';
import type { BoxReward, BoxStatistics } from '@/records/rewards';

export const getRewardsBoxesTotalFromRewards = (boxes: readonly BoxReward[]): number =>
  boxes.reduce((sum, { count }) => sum + (count ?? 0), 0);

const boxesOf = ({ probabilisticBundleRewards }: BoxStatistics) =>
  Object.values(probabilisticBundleRewards ?? {}).filter((boxes) => !!boxes);

export const getRewardsBoxesTotal = (statistics: BoxStatistics): number =>
  boxesOf(statistics).reduce((sum, { total = 0 }) => sum + total, 0);

const COUNTED = ['Limited', 'Rare', 'SuperRare', 'Unique'] as const;

/** The cards by scarcity: "Limited x5  |  Unique x1". */
export const getRewardsBoxesTotalString = (statistics: BoxStatistics): string => {
  const cards = boxesOf(statistics).flatMap(({ scarcities }) => scarcities ?? []);
  return COUNTED.flatMap((name) => {
    const own = cards.filter(({ scarcity }) => scarcity === UppercaseScarcities[name]);
    const sum = own.reduce((total, { count }) => total + (count ?? 0), 0);
    return sum ? [`${Scarcities[name]} x${sum}`] : [];
  }).join('  |  ');
};
