import type { DimensionValue } from 'react-native';
import { BUTTON_HEIGHT, BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface ButtonSkeletonProps extends Pick<SkeletonProps, 'onInverse'> {
  width: DimensionValue;
}

export const ButtonSkeleton = ({ width, onInverse }: ButtonSkeletonProps) => (
  <SkeletonBox onInverse={onInverse} shape={{ borderRadius: BORDER_RADIUS.halfCircle, height: BUTTON_HEIGHT, width }} />
);
