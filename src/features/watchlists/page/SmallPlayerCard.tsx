import { StyleSheet, View } from 'react-native';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { WatchlistPlayerRecord } from '@/records/watchlists';
import { PLAYER_COMPACT_CARD_HEIGHT } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getFinderResultAverages } from '@/utils/playerAverages';
import { PlayerStatsCardHeaderWithNextGame } from './PlayerStatsCardHeaderWithNextGame';
import { TwoScarcitiesPrices } from './TwoScarcitiesPrices';

interface SmallPlayerCardProps {
  row: WatchlistPlayerRecord;
  /** Id of the watchlist if the user owns it and can therefore remove the player. */
  ownWatchlistId?: string;
}

/** A player in a watchlist, with their card prices and average scores. */
export const SmallPlayerCard = ({ row, ownWatchlistId }: SmallPlayerCardProps) => {
  const push = useNavigationPush();
  const { PlayerId: id, Sport } = row.player;
  const openPlayer = () => push('SelectedPlayer', { id });
  return (
    <ThemedPressableAnimatedOpacity accessible={false} onPress={openPlayer} viewStyle={styles.frame}>
      <ThemedView style={styles.card}>
        <PlayerStatsCardHeaderWithNextGame row={row} ownWatchlistId={ownWatchlistId} onPress={openPlayer} />
        <View style={styles.data}>
          {/* The key resets the selected scarcities when the row is reused for another player. */}
          <TwoScarcitiesPrices key={id} row={row} />
          <Divider height={SPACING.l} />
          <View accessible>
            <PlayerScoreAverages sport={Sport || Sports.VexaloFootball} averages={getFinderResultAverages(row)} />
          </View>
        </View>
      </ThemedView>
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  frame: { height: PLAYER_COMPACT_CARD_HEIGHT, marginHorizontal: MAIN_CONTAINER_PADDING },
  card: { borderRadius: BORDER_RADIUS.medium, flex: 1, overflow: 'hidden' },
  data: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    paddingLeft: SPACING.m,
    paddingRight: SPACING.m,
  },
});
