import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { PCT_3GS_SCALE, PCT_CS_SCALE, PCT_WIN_SCALE, type OddsScale } from '@/constants/scoreScales';
import { useThemeColor } from '@/hooks/useThemeColor';
import { displayNotNullPercentOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import {
  get3GCBackgroundColorRef,
  get3GCTextColorRef,
  getOddsBackgroundColorRef,
  getOddsTextColorRef,
} from '@/theme/statColors';
import type { ColorRef } from '@/theme/themeColors';
import { roundHalfAwayFromZero } from '@/utils/numbers';

export interface OddsCircularProgressProps {
  circleColorRef: ColorRef;
  textColorRef: ColorRef;
  /** In percent. If it is unknown or 0, the ring is empty and a dash is shown. */
  probability?: number;
  size?: number;
}

const ODDS_CIRCLE_WIDTH = 3;

/** A circular gauge with a percentage in its center. */
export const OddsCircularProgress = ({
  circleColorRef,
  textColorRef,
  probability = -1,
  size = 32,
}: OddsCircularProgressProps) => {
  const color = useThemeColor(circleColorRef);
  const trackColor = useThemeColor('surfaceContainerHighest');
  const [center, radius] = [size / 2, (size - ODDS_CIRCLE_WIDTH) / 2];
  const circumference = 2 * Math.PI * radius;
  const filledLength = (circumference * Math.min(roundHalfAwayFromZero(probability), 100)) / 100;
  const circleProps = {
    cx: center,
    cy: center,
    r: radius,
    fill: 'none',
    strokeWidth: ODDS_CIRCLE_WIDTH,
    strokeLinecap: 'round',
    transform: `rotate(-90 ${center} ${center})`,
  } as const;
  return (
    <View style={[styles.gauge, { height: size, width: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          <Circle {...circleProps} stroke={trackColor} />
          {filledLength > 0 && (
            <Circle {...circleProps} stroke={color} strokeDasharray={[filledLength, circumference]} />
          )}
        </Svg>
      </View>
      <Label size="small" colorRef={textColorRef}>
        {displayNotNullPercentOrDash(probability)}
      </Label>
    </View>
  );
};

interface OddsProps {
  /** In percent. */
  probability?: number;
}

const createOddsGauge =
  (scale: OddsScale) =>
  ({ probability }: OddsProps) => (
    <OddsCircularProgress
      circleColorRef={getOddsBackgroundColorRef(probability, scale)}
      textColorRef={getOddsTextColorRef(probability, scale)}
      probability={probability}
    />
  );

export const WinOdds = createOddsGauge(PCT_WIN_SCALE);
export const CleanSheetOdds = createOddsGauge(PCT_CS_SCALE);
/** The probability of scoring three or more goals. */
export const Score3GoalsOdds = createOddsGauge(PCT_3GS_SCALE);
/** The probability of conceding three or more goals. */
export const Concede3GoalsOdds = ({ probability }: OddsProps) => (
  <OddsCircularProgress
    circleColorRef={get3GCBackgroundColorRef(probability)}
    textColorRef={get3GCTextColorRef(probability)}
    probability={probability}
  />
);

const styles = StyleSheet.create({
  gauge: { alignItems: 'center', justifyContent: 'center' },
});
