import { StyleSheet, View } from 'react-native';
import type { ShownFootballGame } from '@/records/liveGames';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GameMomentum } from './GameMomentum';
import { MatchInformation } from './MatchInformation';
import { MatchSummary } from './MatchSummary';
import { BenchPlayers, OutPlayers } from './SquadLists';
import { TeamsStats } from './TeamsStats';

/** What there is to read of a game under its pitch; a section with nothing to show stays away. */
export const MatchSections = ({ game }: { game: ShownFootballGame }) => (
  <View style={styles.column}>
    <GameMomentum game={game} />
    <MatchSummary game={game} />
    <MatchInformation game={game} />
    <TeamsStats game={game} />
    <BenchPlayers game={game} />
    <OutPlayers game={game} />
  </View>
);

const styles = StyleSheet.create({
  column: {
    gap: SPACING.xl,
    paddingBottom: SPACING.xl,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
});
