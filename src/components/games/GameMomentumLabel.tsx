import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { isIos } from '@/platform/operatingSystem';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getMomentumMarks } from '@/utils/actionMarks';

export interface GameMomentumLabelProps {
  datum: ScoringTimelineBarRecord;
  /** The middle of the bar's outer end, from the top left of the chart that it lies over. */
  x: number;
  y: number;
}

const HEIGHT = 20;
/** Half an icon, by which the second one lies over the first. */
const STEP = SMALL_ICON_WIDTH / 2;

/** What happened in the five minutes of a bar, beyond its end. */
export const GameMomentumLabel = ({ datum, x, y }: GameMomentumLabelProps) => {
  const marks = datum.score === 0 ? [] : getMomentumMarks(datum);
  if (!marks.length) return null;
  // iPhones set the first icon in the middle of the bar, others both together.
  const left = x - STEP - (isIos ? 0 : ((marks.length - 1) * STEP) / 2);
  return (
    <View style={[styles.label, { left, top: datum.score > 0 ? y - HEIGHT : y }]}>
      {marks.map((mark, i) => (
        <View key={i} style={i > 0 && styles.second}>
          <Icon name={mark} width={SMALL_ICON_WIDTH} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  label: { alignItems: 'center', flexDirection: 'row', height: HEIGHT, pointerEvents: 'none', position: 'absolute' },
  second: { marginLeft: -STEP },
});
