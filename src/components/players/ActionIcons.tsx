import { StyleSheet, View } from 'react-native';
import { EventIcon } from '@/components/games/EventIcon';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface ActionIconsProps {
  /** Up to two icons. The second one is closer to the center of the picture and overlaps the first one. */
  marks: readonly IconName[];
  corner: 'topLeft' | 'bottomLeft' | 'bottomRight';
}

/** Icons for a player's actions in a game, in a corner of their picture. */
export const ActionIcons = ({ marks, corner }: ActionIconsProps) =>
  marks.length ? (
    <View style={[styles.row, styles[corner]]}>
      {marks.map((icon, index) => (
        <View key={index} style={index > 0 && (corner === 'bottomRight' ? styles.overNextRight : styles.overNextLeft)}>
          <EventIcon name={icon} />
        </View>
      ))}
    </View>
  ) : null;

const OVERLAP_MARGIN = -SMALL_ICON_WIDTH / 2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', position: 'absolute', zIndex: 100 },
  topLeft: { left: -6, top: -2 },
  bottomLeft: { bottom: -2, left: -6 },
  bottomRight: { bottom: -2, flexDirection: 'row-reverse', right: -6 },
  overNextLeft: { marginLeft: OVERLAP_MARGIN },
  overNextRight: { marginRight: OVERLAP_MARGIN },
});
