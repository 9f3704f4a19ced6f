import { StyleSheet, View } from 'react-native';
import type { ShownFootballGame } from '@/records/liveGames';
import { SPACING } from '@/theme/sizes';
import { GameMomentum } from './GameMomentum';
import { MatchInformation } from './MatchInformation';
import { MatchSummary } from './MatchSummary';
import { BenchPlayers, OutPlayers } from './SquadLists';
import { TeamsStats } from './TeamsStats';

/** What there is to read of a game under its pitch; a section with nothing to show stays away. */
export const MatchSections = ({ game }: { game: ShownFootballGame }) => (
  <>
    <View style={styles.top} />
    <GameMomentum game={game} />
    <MatchSummary game={game} />
    <MatchInformation game={game} />
    <TeamsStats game={game} />
    <BenchPlayers game={game} />
    <OutPlayers game={game} />
  </>
);

const styles = StyleSheet.create({ top: { height: SPACING.l } });
