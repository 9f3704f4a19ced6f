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

const SIDES = { small: 28, medium: 32, large: 40 };
const CORNER = 'A3.962 3.962 0 0 1';
const SQUARE = `M13.198 1.66${CORNER} 18.802 1.66L30.34 13.198${CORNER} 30.34 18.802L18.802 30.34${CORNER} 13.198 30.34L1.66 18.802${CORNER} 1.66 13.198Z`;

/** A square that stands on a corner. */
export const Impact = ({ strokeColorRef, size = 'medium' }: ImpactProps) => (
  <Svg width={SIDES[size]} height={SIDES[size]} viewBox="0 0 32 32">
    <Path d={SQUARE} fill={useThemeColor('surfaceContainerHigh')} stroke={useThemeColor(strokeColorRef)} />
  </Svg>
);

export interface ImpactScoreProps extends Pick<ImpactProps, 'size'> {
  score?: number | null;
}

const HIGH = 80;
const HIGHEST = 99;

/** How much a player has done for those who entered him. The colours follow the score as it is, not as it is written. */
export const ImpactScore = ({ score, size = 'medium' }: ImpactScoreProps) => {
  const isHighest = score != null && score >= HIGHEST;
  const isLow = score != null && score < HIGH;
  return (
    <View>
      <Impact size={size} strokeColorRef={isHighest ? 'onSurface' : isLow ? 'outlineVariant' : 'outline'} />
      <View style={styles.over}>
        <Label size={size === 'small' ? 'small' : 'medium'} colorRef={isHighest ? 'onSurface' : 'onSurfaceVariant'}>
          {displayScoreOrDash(score)}
        </Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
