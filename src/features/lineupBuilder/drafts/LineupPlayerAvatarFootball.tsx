import { StyleSheet, View } from 'react-native';
import { Captain } from '@/components/players/Captain';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { CardAvatar } from '@/features/lineupBuilder/CardAvatar';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';

interface LineupPlayerAvatarFootballProps {
  index: number;
  player: LineupBuilderCardRecord | null;
}

/** A player's avatar in a lineup row. If the avatars overlap, each one covers the next. */
export const LineupPlayerAvatarFootball = ({ index, player }: LineupPlayerAvatarFootballProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const stackStyle = { zIndex: 10 - index };
  if (!player) {
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.circle, stackStyle]}>
        <UnknownPlayerAvatar size={32} sport={sport} />
      </ThemedView>
    );
  }
  return (
    <View style={stackStyle}>
      <CardAvatar entry={player} style={styles.circle} />
      {player.captain && (
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.captain}>
          <Captain width={SMALL_ICON_WIDTH} />
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 40,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 40,
  },
  captain: { borderRadius: BORDER_RADIUS.fullCircle, left: -2, position: 'absolute', top: -2 },
});
