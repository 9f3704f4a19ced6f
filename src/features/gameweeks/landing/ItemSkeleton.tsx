import type { DimensionValue } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { BORDER_RADIUS } from '@/theme/sizes';

/** In place of a tile, or of something in it. */
export const ItemSkeleton = ({ height, width }: { height: number; width: DimensionValue }) => (
  <SkeletonBox shape={{ borderRadius: BORDER_RADIUS.medium, height, width }} />
);
