import { StyleSheet, View } from 'react-native';
import type { PlayersOnCourtIds } from '@/store/liveGames/basketballLineup';
import { selectBasketballGameDisplayedPlayersOnFieldIds } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { BASKETBALL_GAME_FIELD_HEIGHT } from '@/theme/liveGameSizes';
import { BasketballPlayerOnField } from './BasketballPlayerOnField';

/** Between two players of a line. */
const GAP = 120;

/** Also those for whom there is no place: the statistics page through them. */
const getBasketballFieldPlayersIdsFlat = ({ forwards, center, guards }: PlayersOnCourtIds) => [
  ...forwards,
  ...center,
  ...guards,
];

/** The five of the chosen side, over the court: forwards, center, guards. */
export const BasketballPlayersOnField = ({ gameId }: { gameId: string }) => {
  const playersIds = useAppSelector((state) => selectBasketballGameDisplayedPlayersOnFieldIds(state, gameId));
  const { forwards, center, guards } = playersIds;
  const all = getBasketballFieldPlayersIdsFlat(playersIds);
  return (
    <View style={styles.layer}>
      <BasketballPlayersLine playersIds={forwards} allFieldPlayersIds={all} style={styles.forwards} />
      <View style={[styles.line, styles.center]}>
        <BasketballPlayerOnField id={center[0]} playersIds={all} />
      </View>
      <BasketballPlayersLine playersIds={guards} allFieldPlayersIds={all} style={styles.guards} />
    </View>
  );
};

interface BasketballPlayersLineProps {
  playersIds: readonly string[];
  allFieldPlayersIds: readonly string[];
  style: { top: number };
}
/** The first two, far apart. */
const BasketballPlayersLine = ({ playersIds, allFieldPlayersIds, style }: BasketballPlayersLineProps) =>
  playersIds.length ? (
    <View style={[styles.line, style]}>
      <BasketballPlayerOnField id={playersIds[0]} playersIds={allFieldPlayersIds} />
      <BasketballPlayerOnField id={playersIds[1]} playersIds={allFieldPlayersIds} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  layer: { height: BASKETBALL_GAME_FIELD_HEIGHT, position: 'absolute', width: '100%' },
  // Each line reaches over the lower part of the players above it, who can be pressed there as well.
  line: {
    flexDirection: 'row',
    gap: GAP,
    justifyContent: 'center',
    pointerEvents: 'box-none',
    position: 'absolute',
    width: '100%',
  },
  forwards: { top: 20 },
  center: { top: 110 },
  guards: { top: 170 },
});
