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
} from '@/theme/oddsColors';
import type { ColorRef } from '@/theme/themeColors';
import { roundAway } from '@/utils/numbers';

export interface OddsCircularProgressProps {
  circleColorRef: ColorRef;
  textColorRef: ColorRef;
  /** In per cent; the ring of an unknown one is empty. */
  probability?: number;
}

const ODDS_SIZE = 32;
const ODDS_CIRCLE_WIDTH = 3;
const RADIUS = (ODDS_SIZE - ODDS_CIRCLE_WIDTH) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const RING = {
  cx: ODDS_SIZE / 2,
  cy: ODDS_SIZE / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: ODDS_CIRCLE_WIDTH,
  strokeLinecap: 'round',
  transform: `rotate(-90 ${ODDS_SIZE / 2} ${ODDS_SIZE / 2})`,
} as const;

/** A chance on a ring gauge. */
export const OddsCircularProgress = ({ circleColorRef, textColorRef, probability = -1 }: OddsCircularProgressProps) => {
  const color = useThemeColor(circleColorRef);
  const trackColor = useThemeColor('surfaceContainerHighest');
  const filled = (CIRCUMFERENCE * Math.min(roundAway(probability), 100)) / 100;
  return (
    <View style={styles.gauge}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={ODDS_SIZE} height={ODDS_SIZE}>
          <Circle {...RING} stroke={trackColor} />
          {filled > 0 && <Circle {...RING} stroke={color} strokeDasharray={[filled, CIRCUMFERENCE]} />}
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
  gauge: { alignItems: 'center', height: ODDS_SIZE, justifyContent: 'center', width: ODDS_SIZE },
});
