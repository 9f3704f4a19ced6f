import { useState } from 'react';
import { BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface TextSkeletonProps extends SkeletonProps {
  height: number;
  maxWidth: number;
  /** If set, the width is random between `minWidth` and `maxWidth`, so that several lines look like text. */
  minWidth?: number;
}

export const TextSkeleton = ({ height, maxWidth, minWidth = maxWidth, ...rest }: TextSkeletonProps) => {
  const [randomFraction] = useState(Math.random);
  const width = minWidth + Math.floor(randomFraction * (maxWidth - minWidth + 1));
  return <SkeletonBox {...rest} shape={{ borderRadius: BORDER_RADIUS['extra-small'], height, width }} />;
};
