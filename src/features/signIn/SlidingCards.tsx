import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Image } from '@/platform/image';
import { layout } from '@/theme/layout';
import { Themes } from '@/theme/themes';

const PICTURES = {
  [Themes.dark]: require('@/assets/images/loginBackgroundDark.png'),
  [Themes.light]: require('@/assets/images/loginBackground.png'),
};
const WIDTH = (layout.height * 2022) / 800;
const at = (share: number) => ({ transform: [{ translateX: -share * WIDTH }] });

/** Cards that drift by without an end: the picture looks alike at both places. */
const sliding = {
  animationName: { from: at(0.255), to: at(0.76) },
  animationDuration: 10_000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

export const SlidingCards = () => (
  <View style={styles.frame}>
    <Animated.View style={[styles.picture, useReducedMotion() ? at(0.255) : sliding]}>
      <Image source={PICTURES[useSafeTheme()]} contentFit="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { height: layout.height, width: WIDTH },
});
