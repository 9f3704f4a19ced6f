import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/scales';

interface NextBaseballGamesSnapshotProps {
  /** How many games against whom. */
  games: readonly { games: number; logo: string }[];
}

export const NextBaseballGamesSnapshot = ({ games }: NextBaseballGamesSnapshotProps) => (
  <View style={styles.row}>
    {games.map(({ games: count, logo }, index) => (
      <View key={index} style={styles.opponent}>
        <Label size="small">{`${count}x`}</Label>
        <TeamImage source={logo} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'center' },
  opponent: { alignItems: 'center', gap: SPACING.xxs },
});
