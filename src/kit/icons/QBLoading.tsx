import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { WhiteWatermark } from './WhiteWatermark';

export const LogoColors = { green: 0, white: 1, grey: 2 } as const;
export type LogoColors = (typeof LogoColors)[keyof typeof LogoColors];

const COLORS = { [LogoColors.green]: '#0AC2AA', [LogoColors.white]: 'white', [LogoColors.grey]: colors.greyText8 };
const LENGTH = 80;

/** The app's mark, breathing while something takes its time. */
export const QBLoading = ({ color = LogoColors.grey }: { color?: LogoColors }) => (
  <View role="progressbar" style={styles.box}>
    <Animated.View style={breathing}>
      <WhiteWatermark color={COLORS[color]} opacity={1} width={LENGTH} height={LENGTH} />
    </Animated.View>
  </View>
);

const breathing = {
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
