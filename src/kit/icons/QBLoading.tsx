import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { WhiteWatermark } from './WhiteWatermark';

export const LogoColors = { green: 0, white: 1, grey: 2 } as const;
export type LogoColors = (typeof LogoColors)[keyof typeof LogoColors];

const LOGO_COLOR_VALUES = {
  [LogoColors.green]: '#0AC2AA',
  [LogoColors.white]: 'white',
  [LogoColors.grey]: colors.greyText8,
};
const LOGO_SIZE = 80;

/** Loading indicator with the app's pulsing logo. */
export const QBLoading = ({ color = LogoColors.grey }: { color?: LogoColors }) => (
  <View role="progressbar" style={styles.box}>
    <Animated.View style={pulseAnimation}>
      <WhiteWatermark color={LOGO_COLOR_VALUES[color]} opacity={1} width={LOGO_SIZE} height={LOGO_SIZE} />
    </Animated.View>
  </View>
);

const pulseAnimation = {
  animationName: {
    from: { opacity: 0.4, transform: [{ scale: 0.92 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDirection: 'alternate',
  animationDuration: 800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({ box: { alignItems: 'center', width: '100%' } });
