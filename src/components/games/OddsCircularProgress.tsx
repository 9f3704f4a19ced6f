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
} from '@/theme/figureColors';
import type { ColorRef } from '@/theme/themeColors';
import { roundAway } from '@/utils/numbers';

export interface OddsCircularProgressProps {
  circleColorRef: ColorRef;
  textColorRef: ColorRef;
  /** In per cent; the ring of an unknown one is empty. */
  probability?: number;
  size?: number;
}

const ODDS_CIRCLE_WIDTH = 3;

/** A share of a hundred on a ring gauge, such as a chance. */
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
  const filled = (circumference * Math.min(roundAway(probability), 100)) / 100;
  const ring = {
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
          <Circle {...ring} stroke={trackColor} />
          {filled > 0 && <Circle {...ring} stroke={color} strokeDasharray={[filled, circumference]} />}
        </Svg>
      </View>
      <Label size="small" colorRef={textColorRef}>
        {displayNotNullPercentOrDash(probability)}
      </Label>
    </View>
  );
};

interface OddsProps {
  /** In per cent. */
  probability?: number;
}

const gaugeOn =
  (scale: OddsScale) =>
  ({ probability }: OddsProps) => (
    <OddsCircularProgress
      circleColorRef={getOddsBackgroundColorRef(probability, scale)}
      textColorRef={getOddsTextColorRef(probability, scale)}
      probability={probability}
    />
  );

/** The chance to win. */
export const WinOdds = gaugeOn(PCT_WIN_SCALE);
/** The chance to keep a clean sheet. */
export const CleanSheetOdds = gaugeOn(PCT_CS_SCALE);
/** The chance to score three goals or more. */
export const Score3GoalsOdds = gaugeOn(PCT_3GS_SCALE);
/** The chance to concede three goals or more. */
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
