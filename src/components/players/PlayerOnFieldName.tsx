import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

export interface PlayerOnFieldNameProps {
  playerName: string;
  jerseyNumber?: number;
  /** Whether to show the jersey number 0, which is hidden by default. */
  displayZero?: boolean;
  /** Whether to show the jersey number above the name instead of next to it. */
  twoLinesDisplay?: boolean;
}

/** The name below a player on a pitch or court. */
export const PlayerOnFieldName = ({
  playerName,
  jerseyNumber,
  displayZero = false,
  twoLinesDisplay = false,
}: PlayerOnFieldNameProps) => (
  <View style={[styles.row, twoLinesDisplay && styles.column]}>
    {(!!jerseyNumber || (displayZero && jerseyNumber === 0)) && (
      <Label size="small" colorRef="white" style={[styles.text, styles.number]}>
        {jerseyNumber}
      </Label>
    )}
    <Label colorRef="white" numberOfLines={1} ellipsizeMode="tail" style={[styles.text, styles.name]}>
      {playerName}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: SPACING.xxxs, justifyContent: 'center', maxWidth: '100%' },
  column: { alignItems: 'center', flexDirection: 'column', gap: 0 },
  text: { textShadowColor: '#00000026', textShadowOffset: { width: 1, height: 1 }, textShadowRadius: 2 },
  number: { paddingBottom: 1 },
  name: { flexShrink: 1, textAlign: 'center' },
});
