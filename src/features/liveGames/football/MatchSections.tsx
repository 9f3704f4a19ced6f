import { StyleSheet, View } from 'react-native';
import type { FootballGameWithProgress } from '@/records/liveGames';
import { SPACING } from '@/theme/sizes';
import { GameMomentum } from './GameMomentum';
import { MatchInformation } from './MatchInformation';
import { MatchSummary } from './MatchSummary';
import { BenchPlayers, OutPlayers } from './SquadLists';
import { TeamsStats } from './TeamsStats';

/** Sections below the pitch. Most of them are hidden if they have no data. */
export const MatchSections = ({ game }: { game: FootballGameWithProgress }) => (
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
