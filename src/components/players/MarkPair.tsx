import { StyleSheet, View } from 'react-native';
import { EventIcon } from '@/components/games/EventIcon';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface MarkPairProps {
  /** At most two. The second lies over the first, towards the middle. */
  marks: readonly IconName[];
  corner: 'topLeft' | 'bottomLeft' | 'bottomRight';
}

/** What a player did in a game, over a corner of his picture. */
export const MarkPair = ({ marks, corner }: MarkPairProps) =>
  marks.length ? (
    <View style={[styles.row, styles[corner]]}>
      {marks.map((icon, index) => (
        <View key={index} style={index > 0 && (corner === 'bottomRight' ? styles.overNextRight : styles.overNextLeft)}>
          <EventIcon name={icon} />
        </View>
      ))}
    </View>
  ) : null;

const OVERLAP = -SMALL_ICON_WIDTH / 2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', position: 'absolute', zIndex: 100 },
  topLeft: { left: -6, top: -2 },
  bottomLeft: { bottom: -2, left: -6 },
  bottomRight: { bottom: -2, flexDirection: 'row-reverse', right: -6 },
  overNextLeft: { marginLeft: OVERLAP },
  overNextRight: { marginRight: OVERLAP },
});
