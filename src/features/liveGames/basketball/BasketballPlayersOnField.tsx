import { StyleSheet, View } from 'react-native';
import type { OnCourtPlayerIds } from '@/store/liveGames/basketballLineup';
import { selectBasketballGameDisplayedPlayersOnFieldIds } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { BASKETBALL_GAME_FIELD_HEIGHT } from '@/theme/liveGameSizes';
import { BasketballPlayerOnField } from './BasketballPlayerOnField';

/** Distance between two players in a row. */
const PLAYER_GAP = 120;

/**
 * Returns the ids of all players, even those who don't fit on the court, because the user can still swipe to their
 * stats.
 */
const getBasketballFieldPlayersIdsFlat = ({ forwards, center, guards }: OnCourtPlayerIds) => [
  ...forwards,
  ...center,
  ...guards,
];

/** The selected team's players on the court: forwards, center and guards. */
export const BasketballPlayersOnField = ({ gameId }: { gameId: string }) => {
  const playersIds = useAppSelector((state) => selectBasketballGameDisplayedPlayersOnFieldIds(state, gameId));
  const { forwards, center, guards } = playersIds;
  const allPlayerIds = getBasketballFieldPlayersIdsFlat(playersIds);
  return (
    <View style={styles.layer}>
      <BasketballPlayersLine playersIds={forwards} allFieldPlayersIds={allPlayerIds} style={styles.forwards} />
      <View style={[styles.line, styles.center]}>
        <BasketballPlayerOnField id={center[0]} playersIds={allPlayerIds} />
      </View>
      <BasketballPlayersLine playersIds={guards} allFieldPlayersIds={allPlayerIds} style={styles.guards} />
    </View>
  );
};

interface BasketballPlayersLineProps {
  playersIds: readonly string[];
  allFieldPlayersIds: readonly string[];
  style: { top: number };
}
/** Row with the first two players. Others don't fit on the court. */
const BasketballPlayersLine = ({ playersIds, allFieldPlayersIds, style }: BasketballPlayersLineProps) =>
  playersIds.length ? (
    <View style={[styles.line, style]}>
      <BasketballPlayerOnField id={playersIds[0]} playersIds={allFieldPlayersIds} />
      <BasketballPlayerOnField id={playersIds[1]} playersIds={allFieldPlayersIds} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  layer: { height: BASKETBALL_GAME_FIELD_HEIGHT, position: 'absolute', width: '100%' },
  // Lets taps reach the players in the row above, whose lower part this row overlaps.
  line: {
    flexDirection: 'row',
    gap: PLAYER_GAP,
    justifyContent: 'center',
    pointerEvents: 'box-none',
    position: 'absolute',
    width: '100%',
  },
  forwards: { top: 20 },
  center: { top: 110 },
  guards: { top: 170 },
});
