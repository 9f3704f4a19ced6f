import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, LinearGradient, Stop } from 'react-native-svg';
import type { Rarities } from '@/constants/scarcities';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getScarcityDotGradientColorsRefs } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import { SvgIcon } from './SvgIcon';

interface ScarcityDotProps {
  /** A card's scarcity, such as "SUPER RARE", in upper or lower case. */
  scarcity?: string;
  /** A competition's rarity, such as "rare_pro". Only used if there is no scarcity. */
  rarity?: string;
}

export const ScarcityDotNoMargin = ({ scarcity, rarity, diameter = 12 }: ScarcityDotProps & { diameter?: number }) => {
  const { startColorRef, endColorRef } = getScarcityDotGradientColorsRefs(scarcity, rarity as Rarities);
  const startColor = useThemeColor(startColorRef);
  const endColor = useThemeColor(endColorRef);
  // On web, all SVGs of a page share their ids, so each gradient needs a unique one.
  const gradientId = useId();
  return (
    <SvgIcon size={12} width={diameter}>
      <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1="6" y1="0" x2="6" y2="12">
        <Stop offset="0" stopColor={startColor} />
        <Stop offset="1" stopColor={endColor} />
      </LinearGradient>
      <Circle cx="6" cy="6" r="6" fill={`url(#${gradientId})`} />
    </SvgIcon>
  );
};

/** Scarcity dot with padding, so that it takes up as much space as an icon. */
export const ScarcityDot = (props: ScarcityDotProps) => (
  <View style={styles.icon}>
    <ScarcityDotNoMargin {...props} />
  </View>
);

const styles = StyleSheet.create({ icon: { padding: SPACING.xs } });
