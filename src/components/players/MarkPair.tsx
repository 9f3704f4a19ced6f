import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';

export interface MarkPairProps {
  /** At most two. The second lies over the first. */
  marks: readonly IconName[];
  /** The first stands at the right end. */
  fromRight?: boolean;
}

/** What a player did in a game, in a corner of his picture. */
export const MarkPair = ({ marks, fromRight = false }: MarkPairProps) =>
  marks.length ? (
    <View style={fromRight ? styles.fromRight : styles.row}>
      {marks.map((icon, index) => (
        <View key={index} style={index > 0 && (fromRight ? styles.overNextRight : styles.overNextLeft)}>
          <Icon name={icon} width={SMALL_ICON_WIDTH} />
        </View>
      ))}
    </View>
  ) : null;

const OVERLAP = -SMALL_ICON_WIDTH / 2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fromRight: { flexDirection: 'row-reverse' },
  overNextLeft: { marginLeft: OVERLAP },
  overNextRight: { marginRight: OVERLAP },
});
