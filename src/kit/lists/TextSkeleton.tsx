import { useState } from 'react';
import { BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface TextSkeletonProps extends SkeletonProps {
  height: number;
  maxWidth: number;
  /** With it the width is a random one from here to `maxWidth`, as texts have. */
  minWidth?: number;
}

export const TextSkeleton = ({ height, maxWidth, minWidth = maxWidth, ...rest }: TextSkeletonProps) => {
  const [share] = useState(Math.random);
  const width = minWidth + Math.floor(share * (maxWidth - minWidth + 1));
  return <SkeletonBox {...rest} shape={{ borderRadius: BORDER_RADIUS['extra-small'], height, width }} />;
};
