import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface ContainerSkeletonProps extends SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  children?: ReactNode;
}

export const ContainerSkeleton = ({ width, height, ...rest }: ContainerSkeletonProps) => (
  <SkeletonBox
    {...rest}
    shape={{ alignItems: 'center', borderRadius: BORDER_RADIUS.large, height, justifyContent: 'center', width }}
  />
);
