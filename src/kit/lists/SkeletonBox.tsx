import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSkeletonAnimatedStyle } from '@/hooks/useSkeletonAnimatedStyle';
import { ThemedView } from '@/kit/themed/ThemedView';

export interface SkeletonProps {
  /** Adapts the color to an inverse background. */
  onInverse?: boolean;
  /** Adds an opaque background, so that an image or graphic behind the skeleton doesn't shine through. */
  onGraphic?: boolean;
}

interface SkeletonBoxProps extends SkeletonProps {
  shape: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Pulsing shape that all skeletons are based on. */
export const SkeletonBox = ({ onInverse, onGraphic = false, shape, children }: SkeletonBoxProps) => {
  const box = <Animated.View style={[shape, useSkeletonAnimatedStyle(onInverse)]}>{children}</Animated.View>;
  return onGraphic ? <ThemedView style={shape}>{box}</ThemedView> : box;
};
