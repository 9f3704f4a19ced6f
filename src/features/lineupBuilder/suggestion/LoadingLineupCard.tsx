import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LINEUP_CARD_BORDER_RADIUS } from '@/features/lineupBuilder/lineupCardsLayout';
import { Quillbit } from '@/kit/icons/Quillbit';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { colors } from '@/theme/colors';
import { BORDER_RADIUS, ELEVATIONS } from '@/theme/sizes';

/** The app's logo inside a pulsing ring. */
const PulsingQBIcon = () => (
  <View style={styles.whole}>
    <Animated.View style={[styles.ring, pulseAnimation]} />
    <View style={styles.disc} />
    <Quillbit width={20} height={29} />
  </View>
);

interface LoadingLineupCardProps {
  lineupCardHeight: number;
  lineupCardWidth: number;
}

export const LoadingLineupCard = ({ lineupCardHeight: height, lineupCardWidth: width }: LoadingLineupCardProps) => (
  <View style={[styles.card, ELEVATIONS.small, { height, width }]}>
    <View style={styles.whole}>
      <WhiteWatermark width={200} height={350} opacity={0.08} />
    </View>
    <PulsingQBIcon />
  </View>
);

const pulseAnimation = {
  animationName: {
    from: { opacity: 1, transform: [{ scale: 1 }] },
    to: { opacity: 0.7, transform: [{ scale: 0.72 }] },
  },
  animationDirection: 'alternate',
  animationDuration: 600,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  card: { backgroundColor: colors.blueGreen, borderRadius: LINEUP_CARD_BORDER_RADIUS, overflow: 'hidden' },
  whole: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ring: {
    backgroundColor: '#00000066',
    borderColor: colors.white,
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 3,
    height: 83,
    position: 'absolute',
    width: 83,
  },
  disc: {
    backgroundColor: colors.cyan2,
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 50,
    opacity: 0.6,
    position: 'absolute',
    width: 50,
  },
});
