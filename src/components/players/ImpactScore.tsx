import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import type { ColorRef } from '@/theme/themeColors';

interface ImpactProps {
  strokeColorRef: ColorRef;
  size?: 'small' | 'medium' | 'large';
}

const DIAMOND_SIZES = { small: 28, medium: 32, large: 40 };
const CORNER_ARC = 'A3.962 3.962 0 0 1';
const DIAMOND_PATH = `M13.198 1.66${CORNER_ARC} 18.802 1.66L30.34 13.198${CORNER_ARC} 30.34 18.802L18.802 30.34${CORNER_ARC} 13.198 30.34L1.66 18.802${CORNER_ARC} 1.66 13.198Z`;

/** A diamond shape with rounded corners. */
export const Impact = ({ strokeColorRef, size = 'medium' }: ImpactProps) => (
  <Svg width={DIAMOND_SIZES[size]} height={DIAMOND_SIZES[size]} viewBox="0 0 32 32">
    <Path d={DIAMOND_PATH} fill={useThemeColor('surfaceContainerHigh')} stroke={useThemeColor(strokeColorRef)} />
  </Svg>
);

export interface ImpactScoreProps extends Pick<ImpactProps, 'size'> {
  score?: number | null;
}

const MIN_HIGH_SCORE = 80;
const MIN_TOP_SCORE = 99;

/**
 * A diamond with a score for how much a player helped the managers who used them. The colors depend on the exact score,
 * not on the rounded one that is shown.
 */
export const ImpactScore = ({ score, size = 'medium' }: ImpactScoreProps) => {
  const isTopScore = score != null && score >= MIN_TOP_SCORE;
  const isLowScore = score != null && score < MIN_HIGH_SCORE;
  return (
    <View>
      <Impact size={size} strokeColorRef={isTopScore ? 'onSurface' : isLowScore ? 'outlineVariant' : 'outline'} />
      <View style={styles.over}>
        <Label size={size === 'small' ? 'small' : 'medium'} colorRef={isTopScore ? 'onSurface' : 'onSurfaceVariant'}>
          {displayScoreOrDash(score)}
        </Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
