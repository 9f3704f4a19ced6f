import { StyleSheet, View } from 'react-native';
import type { PlayerStatsInFormationRecord } from '@/records/liveGames';
import { selectLiveFootballGameFormation, selectLiveFootballGameLineup } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import {
  CROWDED_LINE_THRESHOLD,
  GAME_FIELD_HORIZONTAL_PADDING,
  GAME_FIELD_PADDING_TOP,
  PLAYER_LINES_ON_FIELD_ROW_GAP,
  PLAYER_ON_FIELD_HEIGHT,
  PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE,
  PLAYER_ON_FIELD_SEPARATOR_WIDTH,
  PLAYER_ON_FIELD_WIDTH,
} from '@/theme/liveGameSizes';
import { FootballPlayerOnField } from './FootballPlayerOnField';
import { FORMATIONS_COORDINATES, type FieldCoordinates } from './formationsCoordinates';

/** The selected team's starting eleven, with the goalkeeper at the top. */
export const FootballStarters = ({ gameId }: { gameId: string }) => {
  const formation = useAppSelector((state) => selectLiveFootballGameFormation(state, gameId)) ?? '';
  const lineup = useAppSelector((state) => selectLiveFootballGameLineup(state, gameId));
  const coordinates = FORMATIONS_COORDINATES[formation];
  return coordinates ? (
    <AbsolutePositionsFormation players={lineup.flat()} coordinates={coordinates} />
  ) : (
    <View style={styles.lines}>
      {lineup.map((line, position) => (
        <FormationLine key={position} line={line} />
      ))}
    </View>
  );
};

const FormationLine = ({ line }: { line: readonly PlayerStatsInFormationRecord[] }) => (
  <View style={[styles.line, line.length >= CROWDED_LINE_THRESHOLD && styles.crowded]}>
    {line.map((player, position) => (
      <FootballPlayerOnField key={position} player={player} playersOnLine={line.length} />
    ))}
  </View>
);

interface AbsolutePositionsFormationProps {
  players: readonly PlayerStatsInFormationRecord[];
  coordinates: readonly FieldCoordinates[];
}

/** Places each player at the formation's coordinates. Players without coordinates aren't shown. */
const AbsolutePositionsFormation = ({ players, coordinates }: AbsolutePositionsFormationProps) =>
  coordinates.map((position, index) => {
    const player = players[index];
    return (
      player && (
        <View key={player.PlayerId} style={[styles.player, position]}>
          <FootballPlayerOnField player={player} playersOnLine={4} />
        </View>
      )
    );
  });

const styles = StyleSheet.create({
  lines: { gap: PLAYER_LINES_ON_FIELD_ROW_GAP, paddingTop: GAME_FIELD_PADDING_TOP },
  line: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    gap: PLAYER_ON_FIELD_SEPARATOR_WIDTH,
    height: PLAYER_ON_FIELD_HEIGHT,
    justifyContent: 'space-around',
    paddingHorizontal: GAME_FIELD_HORIZONTAL_PADDING,
  },
  crowded: { height: PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE },
  player: {
    alignItems: 'center',
    height: PLAYER_ON_FIELD_HEIGHT,
    position: 'absolute',
    width: PLAYER_ON_FIELD_WIDTH,
  },
});
