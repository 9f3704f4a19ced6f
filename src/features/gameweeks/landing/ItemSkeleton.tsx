import type { DimensionValue } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Skeleton of a tile, or of an item in a tile. */
export const ItemSkeleton = ({ height, width }: { height: number; width: DimensionValue }) => (
  <SkeletonBox shape={{ borderRadius: BORDER_RADIUS.medium, height, width }} />
);
