import { StyleSheet, View } from 'react-native';
import { OddsCircularProgress } from '@/components/games/OddsCircularProgress';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/scales';
import type { ColorRef } from '@/theme/themeColors';

interface PercentageCircleProps {
  /** From 0 to 100. */
  percent: number;
  title: string;
  // What the percentage comes from
  value: number;
  total: number;
}

const BANDS: [below: number, colorRef: ColorRef][] = [
  [20, 'qualityScaleTerribleOnSurfaceContainer'],
  [40, 'qualityScaleVeryBadOnSurfaceContainer'],
  [60, 'qualityScaleBadOnSurfaceContainer'],
  [80, 'qualityScaleGoodOnSurfaceContainer'],
];

/** The best colour of the scale is for more than the whole. */
const getCirclePercentageColorRef = (percent: number): ColorRef => {
  const [, colorRef] = BANDS.find(([below]) => percent < below) ?? [];
  if (colorRef) return colorRef;
  return percent > 100 ? 'qualityScaleExcellentOnSurfaceContainer' : 'qualityScaleVeryGoodOnSurfaceContainer';
};

/** How often something was so: "12/30" under a ring that is filled to "40%". */
export const PercentageCircleContainer = ({ percent, title, value, total }: PercentageCircleProps) => {
  const colorRef = getCirclePercentageColorRef(percent);
  return (
    <View style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>{`%${title}`}</Label>
      <OddsCircularProgress size={36} circleColorRef={colorRef} textColorRef={colorRef} probability={percent} />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>{`${value}/${total}`}</Label>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center', flex: 1, gap: SPACING.xxs } });
