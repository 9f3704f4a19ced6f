import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, LinearGradient, Stop } from 'react-native-svg';
import type { Rarities } from '@/constants/scarcities';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getScarcityDotGradientColorsRefs } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import { IconFrame } from './IconFrame';

interface ScarcityDotProps {
  /** In any spelling. */
  scarcity?: string;
  /** Counts where there is no scarcity. */
  rarity?: string;
}

export const ScarcityDotNoMargin = ({ scarcity, rarity, diameter = 12 }: ScarcityDotProps & { diameter?: number }) => {
  const { startColorRef, endColorRef } = getScarcityDotGradientColorsRefs(scarcity, rarity as Rarities);
  const start = useThemeColor(startColorRef);
  const end = useThemeColor(endColorRef);
  // In a browser all drawings of a page share the names in them.
  const gradient = useId();
  return (
    <IconFrame size={12} width={diameter}>
      <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="6" y1="0" x2="6" y2="12">
        <Stop offset="0" stopColor={start} />
        <Stop offset="1" stopColor={end} />
      </LinearGradient>
      <Circle cx="6" cy="6" r="6" fill={`url(#${gradient})`} />
    </IconFrame>
  );
};

/** As large as an icon. */
export const ScarcityDot = (props: ScarcityDotProps) => (
  <View style={styles.icon}>
    <ScarcityDotNoMargin {...props} />
  </View>
);

const styles = StyleSheet.create({ icon: { padding: SPACING.xs } });
