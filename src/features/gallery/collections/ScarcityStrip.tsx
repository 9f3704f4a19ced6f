import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getScarcityGradientColorsRefs } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';

/** Strip at the left edge of a tile, with the color gradient of a scarcity. */
export const ScarcityStrip = ({ scarcity }: { scarcity: string }) => {
  const { startColorRef, endColorRef } = getScarcityGradientColorsRefs(scarcity);
  const colors = [useThemeColor(startColorRef), useThemeColor(endColorRef)] as const;
  return <LinearGradient colors={colors} start={RIGHT} end={LEFT} style={styles.strip} />;
};

const [LEFT, RIGHT] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
];
const styles = StyleSheet.create({ strip: { height: '100%', width: SPACING.s } });
