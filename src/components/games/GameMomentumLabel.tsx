import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { isIos } from '@/platform/operatingSystem';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getMomentumIcons } from '@/utils/actionIcons';

export interface GameMomentumLabelProps {
  datum: ScoringTimelineBarRecord;
  /** The center of the bar's outer end, relative to the chart's top left corner. */
  x: number;
  y: number;
}

const LABEL_HEIGHT = 20;
/** Neighboring icons overlap by half of their width. */
const HALF_ICON_WIDTH = SMALL_ICON_WIDTH / 2;

/** Icons for the events in the five minutes that a bar covers, shown above or below the bar. */
export const GameMomentumLabel = ({ datum, x, y }: GameMomentumLabelProps) => {
  const icons = datum.score === 0 ? [] : getMomentumIcons(datum);
  if (!icons.length) return null;
  // On iOS, the first icon is centered on the bar. On other platforms, the whole group of icons is centered.
  const left = x - HALF_ICON_WIDTH - (isIos ? 0 : ((icons.length - 1) * HALF_ICON_WIDTH) / 2);
  return (
    <View style={[styles.label, { left, top: datum.score > 0 ? y - LABEL_HEIGHT : y }]}>
      {icons.map((icon, i) => (
        <View key={i} style={i > 0 && styles.second}>
          <Icon name={icon} width={SMALL_ICON_WIDTH} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  label: {
    alignItems: 'center',
    flexDirection: 'row',
    height: LABEL_HEIGHT,
    pointerEvents: 'none',
    position: 'absolute',
  },
  second: { marginLeft: -HALF_ICON_WIDTH },
});
