import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { isVerySmallDevice } from '@/theme/sizes';
import {
  getPickScoreColorRef,
  getPickScoreStrokeDashOffset,
  getPickScoreTextColorRef,
  type PickScoreGroup,
} from '@/theme/statColors';
import { getDisplayablePickScore } from '@/utils/pickScores';

export interface PickScoreProps {
  /** The player's grade, from "F" to "AAA". */
  pickScore?: PickScoreGroup;
  /** Whether the player's next game is known. If it is, a missing grade is shown as pending. */
  dataIsDefined?: boolean;
}

const WIDTH = isVerySmallDevice ? 30 : 36;
const STROKE_WIDTH = 3;
const RADIUS = (WIDTH - 2 * STROKE_WIDTH) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/** Props shared by the track and the filled arc. The rotation makes both start at the left end. */
const ARC_PROPS = {
  cx: WIDTH / 2,
  cy: WIDTH / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE_WIDTH,
  strokeLinecap: 'round',
  transform: `rotate(180 ${WIDTH / 2} ${WIDTH / 2})`,
} as const;

/** A half-circle gauge that shows how good a pick a player is for a lineup. */
export const PickScore = ({ pickScore, dataIsDefined = true }: PickScoreProps) => {
  const gradeText = getDisplayablePickScore(pickScore);
  const dashOffset = getPickScoreStrokeDashOffset(pickScore, CIRCUMFERENCE, CIRCUMFERENCE / 2);
  const trackColor = useThemeColor('surfaceContainerHighest');
  const color = useThemeColor(getPickScoreColorRef(pickScore));
  return (
    <View style={styles.gauge}>
      <View style={styles.arch}>
        <Svg width={WIDTH} height={WIDTH}>
          <Circle {...ARC_PROPS} stroke={trackColor} strokeDasharray={CIRCUMFERENCE / 2} />
          {dashOffset < CIRCUMFERENCE && (
            <Circle {...ARC_PROPS} stroke={color} strokeDasharray={CIRCUMFERENCE} strokeDashoffset={dashOffset} />
          )}
        </Svg>
      </View>
      {gradeText === '-' && dataIsDefined ? (
        <Icon name="HourGlass" width={12} colorRef="onSurfaceVariant" />
      ) : (
        <Label size="small" colorRef={getPickScoreTextColorRef(pickScore)}>
          {gradeText}
        </Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  gauge: { alignItems: 'center', height: WIDTH / 2 + STROKE_WIDTH, justifyContent: 'flex-end', width: WIDTH },
  arch: { left: 0, position: 'absolute', top: 0 },
});
