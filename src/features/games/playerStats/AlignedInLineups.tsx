import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { AlignedLineupEntry, FootballPlayerStatsByGameRecord } from '@/records/games';
import { setStatsModalLineupId } from '@/store/games/statsModalSlice';
import { useAppDispatch } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getScoreByPosition } from '@/utils/footballStats';
import { lineupIsLineupInfo } from '@/utils/lineupIsLineupInfo';
import { LineupRankInStatsModal } from './LineupRankInStatsModal';

export interface AlignedInLineupsProps {
  /** Each lineup once. */
  lineups: readonly AlignedLineupEntry[];
  playerStats: FootballPlayerStatsByGameRecord;
  /** Shows the lineup that was chosen. */
  onPress: () => void;
}

/** The manager's lineups that hold the player. */
export const AlignedInLineups = ({ lineups, playerStats, onPress }: AlignedInLineupsProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const open = (lineupId: string) => {
    dispatch(setStatsModalLineupId(lineupId));
    onPress();
  };
  return (
    <ThemedView style={styles.block}>
      <Title size="small" colorRef="onSurfaceVariant">
        {write('playerStatsModal.alignedIn')}
      </Title>
      {lineups.map((entry) => (
        <LineupRankInStatsModal
          key={lineupIsLineupInfo(entry) ? entry.lineup.LineupId : entry.lineupId}
          lineupInfo={entry}
          playerScore={getScoreByPosition(entry.position, playerStats.stats)}
          onPress={open}
        />
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m, width: '100%' },
});
