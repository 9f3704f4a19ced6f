import Animated from 'react-native-reanimated';
import { Icon } from '@/kit/icons/Icon';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface ActivityIndicatorProps {
  colorRef?: ColorRef;
  small?: boolean;
}

export const ActivityIndicator = ({ colorRef, small = false }: ActivityIndicatorProps) => (
  <Animated.View role="progressbar" style={spinAnimation}>
    <Icon name="ProgressActivity" colorRef={colorRef} width={small ? SMALL_ICON_WIDTH : DEFAULT_ICON_WIDTH} />
  </Animated.View>
);

const spinAnimation = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1300,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;
