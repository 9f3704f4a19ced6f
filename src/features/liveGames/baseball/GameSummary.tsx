import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getBaseballFieldPlayersIdsFlat } from '@/store/liveGames/baseballLineup';
import { selectBaseballGameDisplayedPlayersOnFieldIds } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { BaseballField } from './BaseballField';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';
import { LARGE_FIELD_HEIGHT } from './baseballSizes';
import { BaseballTeamsContainer } from './BaseballTeamsContainer';
import { GameSummaryBoxScore } from './GameSummaryBoxScore';
import { SummaryPlayers } from './SummaryPlayers';

/**
 * Summary tab of a baseball game, with the box score, the selected team on the field, the players in the user's lineups
 * and the top scorers.
 */
export const GameSummary = ({ gameId }: { gameId: string }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <GameSummaryBoxScore gameId={gameId} />
    <View style={styles.field}>
      <ThemedView backgroundColorRef="secondaryFixed" style={styles.teams}>
        <BaseballTeamsContainer isBaseballField gameId={gameId} />
      </ThemedView>
      <View>
        <BaseballField large />
        <BaseballPlayersOnField gameId={gameId} />
      </View>
      <BenchPlayers gameId={gameId} />
    </View>
    <SummaryPlayers gameId={gameId} />
  </ScrollView>
);

/** The selected team's starters at their fielding positions, with the designated hitter. */
const BaseballPlayersOnField = ({ gameId }: { gameId: string }) => {
  const playerIdsByPosition = useAppSelector((state) => selectBaseballGameDisplayedPlayersOnFieldIds(state, gameId));
  const allPlayerIds = getBaseballFieldPlayersIdsFlat(playerIdsByPosition);
  const renderFielder = (playerId: string) => (
    <BaseballPlayerOnField showPosition playerId={playerId} playersIds={allPlayerIds} />
  );
  return (
    <View style={styles.layer}>
      <View style={[styles.line, styles.outfield]}>
        {renderFielder(playerIdsByPosition.LF)}
        {renderFielder(playerIdsByPosition.CF)}
        {renderFielder(playerIdsByPosition.RF)}
      </View>
      <View style={[styles.line, styles.middle]}>
        {renderFielder(playerIdsByPosition.SS)}
        {renderFielder(playerIdsByPosition.B2)}
      </View>
      <View style={[styles.line, styles.infield]}>
        {renderFielder(playerIdsByPosition.B3)}
        {renderFielder(playerIdsByPosition.SP)}
        {renderFielder(playerIdsByPosition.B1)}
      </View>
      <View style={[styles.line, styles.catcher]}>{renderFielder(playerIdsByPosition.C)}</View>
      <View style={styles.hitter}>
        <ThemedView backgroundColorRef="black" style={styles.shade} />
        <View style={styles.hitterName}>
          <Label size="small" colorRef="black">
            DH
          </Label>
        </View>
        <BaseballPlayerOnField playerId={playerIdsByPosition.DH} playersIds={allPlayerIds} />
      </View>
    </View>
  );
};

/** Shows the substitutes who came into the game. */
const BenchPlayers = ({ gameId }: { gameId: string }) => {
  const playerIdsByPosition = useAppSelector((state) => selectBaseballGameDisplayedPlayersOnFieldIds(state, gameId));
  const allPlayerIds = getBaseballFieldPlayersIdsFlat(playerIdsByPosition);
  return (
    <ThemedView backgroundColorRef="graphicGrassFieldBench" style={styles.bench}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.benchPlayers}>
        {playerIdsByPosition.benched.map((id) => (
          <BaseballPlayerOnField key={id} showPosition playerId={id} playersIds={allPlayerIds} />
        ))}
      </ScrollView>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: {
    gap: SPACING.l,
    paddingBottom: layout.bottomInset + SPACING.l,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
  field: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  teams: { width: '100%' },
  layer: { height: LARGE_FIELD_HEIGHT, position: 'absolute', width: '100%' },
  // Lets taps reach the scores of the players in the row above, which this row overlaps.
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
    position: 'absolute',
    width: '100%',
  },
  outfield: { top: SPACING.l },
  middle: { justifyContent: 'space-evenly', top: 111 },
  infield: { top: 235 },
  catcher: { justifyContent: 'center', top: 362 },
  hitter: {
    alignItems: 'center',
    borderColor: 'white',
    borderStyle: 'dashed',
    borderTopLeftRadius: 156,
    borderTopRightRadius: 156,
    borderWidth: 1,
    bottom: 0,
    height: 120,
    left: SPACING.xl,
    paddingTop: SPACING.m,
    position: 'absolute',
    width: 83,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 156,
    borderTopRightRadius: 156,
    opacity: 0.15,
  },
  hitterName: {
    alignItems: 'center',
    backgroundColor: 'white',
    borderRadius: BORDER_RADIUS.xxxl,
    height: 14,
    justifyContent: 'center',
    position: 'absolute',
    top: -7,
    width: 23,
  },
  bench: { height: 136 },
  benchPlayers: { alignItems: 'center' },
});
