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
  /** The player's grade, from "F" to "AAA", or "NG" if the player has no game. */
  pickScore?: PickScoreGroup;
  /** `false` if the player has no next game. If `true`, a missing grade is shown as pending. */
  dataIsDefined?: boolean;
}

const GAUGE_WIDTH = isVerySmallDevice ? 30 : 36;
const STROKE_WIDTH = 3;
const ARC_RADIUS = (GAUGE_WIDTH - 2 * STROKE_WIDTH) / 2;
const CIRCUMFERENCE = 2 * Math.PI * ARC_RADIUS;
/** Props shared by the track and the filled arc. The rotation makes them start on the left. */
const ARC_PROPS = {
  cx: GAUGE_WIDTH / 2,
  cy: GAUGE_WIDTH / 2,
  r: ARC_RADIUS,
  fill: 'none',
  strokeWidth: STROKE_WIDTH,
  strokeLinecap: 'round',
  transform: `rotate(180 ${GAUGE_WIDTH / 2} ${GAUGE_WIDTH / 2})`,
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
        <Svg width={GAUGE_WIDTH} height={GAUGE_WIDTH}>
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
  gauge: {
    alignItems: 'center',
    height: GAUGE_WIDTH / 2 + STROKE_WIDTH,
    justifyContent: 'flex-end',
    width: GAUGE_WIDTH,
  },
  arch: { left: 0, position: 'absolute', top: 0 },
});
