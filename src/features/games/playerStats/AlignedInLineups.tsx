import { skipToken } from '@reduxjs/toolkit/query';
import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { useFreshLineups } from '@/hooks/useFreshStandings';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { AlignedLineupEntry, FootballPlayerStatsByGameRecord } from '@/records/games';
import { selectGameweekOfGame } from '@/store/games/selectors';
import { setStatsModalLineupId } from '@/store/games/statsModalSlice';
import { useGetManagerFootballLineupsResultsQuery } from '@/store/results/managersApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { LINEUP_SUMMARY_ITEM_HEIGHT } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPlayerStatsByGameId, getScoreByPosition } from '@/utils/footballStats';
import { getAlignedLineupId } from '@/utils/lineupIsLineupInfo';
import { LineupRankInStatsModal } from './LineupRankInStatsModal';

export interface AlignedInLineupsProps {
  /** Each lineup once. */
  lineups: readonly AlignedLineupEntry[];
  playerStats: FootballPlayerStatsByGameRecord;
  /** Shows the lineup that was chosen. */
  onPress: () => void;
}

/** The manager's lineups that hold the player; nothing where none of them is known. */
export const AlignedInLineups = ({ lineups, playerStats, onPress }: AlignedInLineupsProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const open = (lineupId: string) => {
    dispatch(setStatsModalLineupId(lineupId));
    onPress();
  };
  const held = useAppSelector((state) => state.footballLineups.entities);
  const known = lineups.filter((entry) => held[getAlignedLineupId(entry)]);
  const request = useLineupsOfManager(playerStats, known.length < lineups.length);
  if (!known.length && !request.isFetching && !request.isError) return null;
  return (
    <ThemedView style={styles.block}>
      <Title size="small" colorRef="onSurfaceVariant">
        {write('playerStatsModal.alignedIn')}
      </Title>
      <Answer
        small
        to={request}
        isThere={known.length > 0}
        waiting={<ContainerSkeleton height={LINEUP_SUMMARY_ITEM_HEIGHT} />}
      >
        {known.map((entry) => (
          <LineupRankInStatsModal
            key={getAlignedLineupId(entry)}
            lineupInfo={entry}
            playerScore={getScoreByPosition(entry.position, playerStats.stats)}
            onPress={open}
          />
        ))}
      </Answer>
    </ThemedView>
  );
};

/**
 * Whoever came by a link has not seen these lineups yet. They change with the games of all their players, whether or not
 * this one is playing.
 */
const useLineupsOfManager = ({ id, playerId, gameId }: FootballPlayerStatsByGameRecord, areMissing: boolean) => {
  const ownSlug = useAppSelector(selectVexaloSlug);
  const rivalSlug = id.slice(getPlayerStatsByGameId(playerId, gameId).length);
  const managerSlug = rivalSlug || (ownSlug ?? '');
  const gameweek = useAppSelector((state) => selectGameweekOfGame(state, Sports.VexaloFootball, gameId));
  const request = useGetManagerFootballLineupsResultsQuery(
    areMissing && gameweek && managerSlug ? { gameweek, managerSlug, isOwn: !rivalSlug } : skipToken,
  );
  useFreshLineups(managerSlug, gameweek);
  return request;
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m, width: '100%' },
});
