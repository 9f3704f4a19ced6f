import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSkeletonAnimatedStyle } from '@/hooks/useSkeletonAnimatedStyle';
import { ThemedView } from '@/kit/themed/ThemedView';

export interface SkeletonProps {
  /** For an inverse background. */
  onInverse?: boolean;
  /** For a picture or a graphic header: nothing of it shines through. */
  onGraphic?: boolean;
}

interface Props extends SkeletonProps {
  shape: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What all skeletons have in common: a shape that pulses. */
export const SkeletonBox = ({ onInverse, onGraphic = false, shape, children }: Props) => {
  const box = <Animated.View style={[shape, useSkeletonAnimatedStyle(onInverse)]}>{children}</Animated.View>;
  return onGraphic ? <ThemedView style={shape}>{box}</ThemedView> : box;
};
