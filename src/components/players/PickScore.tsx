import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import {
  getPickScoreColorRef,
  getPickScoreStrokeDashOffset,
  getPickScoreTextColorRef,
  type PickScoreGroup,
} from '@/theme/figureColors';
import { isVerySmallDevice } from '@/theme/sizes';
import { getDisplayablePickScore } from '@/utils/pickScores';

export interface PickScoreProps {
  /** His grade, from "F" to "AAA". */
  pickScore?: PickScoreGroup;
  /** His next game is known: a grade that is missing is still to come. */
  dataIsDefined?: boolean;
}

const WIDTH = isVerySmallDevice ? 30 : 36;
const STROKE = 3;
const RADIUS = (WIDTH - 2 * STROKE) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/** Both start at the left end of the arch. */
const ARC = {
  cx: WIDTH / 2,
  cy: WIDTH / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE,
  strokeLinecap: 'round',
  transform: `rotate(180 ${WIDTH / 2} ${WIDTH / 2})`,
} as const;

/** How good a choice a player is, on a gauge. */
export const PickScore = ({ pickScore, dataIsDefined = true }: PickScoreProps) => {
  const text = getDisplayablePickScore(pickScore);
  const offset = getPickScoreStrokeDashOffset(pickScore, CIRCUMFERENCE, CIRCUMFERENCE / 2);
  const trackColor = useThemeColor('surfaceContainerHighest');
  const color = useThemeColor(getPickScoreColorRef(pickScore));
  return (
    <View style={styles.gauge}>
      <View style={styles.arch}>
        <Svg width={WIDTH} height={WIDTH}>
          <Circle {...ARC} stroke={trackColor} strokeDasharray={CIRCUMFERENCE / 2} />
          {offset < CIRCUMFERENCE && (
            <Circle {...ARC} stroke={color} strokeDasharray={CIRCUMFERENCE} strokeDashoffset={offset} />
          )}
        </Svg>
      </View>
      {text === '-' && dataIsDefined ? (
        <Icon name="HourGlass" width={12} colorRef="onSurfaceVariant" />
      ) : (
        <Label size="small" colorRef={getPickScoreTextColorRef(pickScore)}>
          {text}
        </Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  gauge: { alignItems: 'center', height: WIDTH / 2 + STROKE, justifyContent: 'flex-end', width: WIDTH },
  arch: { left: 0, position: 'absolute', top: 0 },
});
