import { StyleSheet, View } from 'react-native';
import type { PlayerStatsInFormationRecord } from '@/records/liveGames';
import { PLAYER_ON_FIELD_HEIGHT, PLAYER_ON_FIELD_WIDTH } from '@/theme/liveGameSizes';
import { FootballPlayerOnField } from './FootballPlayerOnField';
import type { PlaceOnField } from './formationsCoordinates';

interface AbsolutePositionsFormationProps {
  players: readonly PlayerStatsInFormationRecord[];
  places: readonly PlaceOnField[];
}

/** Whoever has no place is left out. */
export const AbsolutePositionsFormation = ({ players, places }: AbsolutePositionsFormationProps) =>
  places.map((place, index) => {
    const player = players[index];
    return (
      player && (
        <View key={player.PlayerId} style={[styles.player, place]}>
          <FootballPlayerOnField player={player} playersOnLine={4} />
        </View>
      )
    );
  });

const styles = StyleSheet.create({
  player: {
    alignItems: 'center',
    height: PLAYER_ON_FIELD_HEIGHT,
    position: 'absolute',
    width: PLAYER_ON_FIELD_WIDTH,
  },
});
