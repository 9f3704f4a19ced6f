import { skipToken } from '@reduxjs/toolkit/query';
import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestResult } from '@/kit/lists/RequestResult';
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
import { getAlignedLineupId } from '@/utils/alignedLineups';
import { getPlayerStatsByGameId, getScoreByPosition } from '@/utils/footballStats';
import { LineupRankInStatsModal } from './LineupRankInStatsModal';

export interface AlignedInLineupsProps {
  /** Lineups that include the player, without duplicates. */
  lineups: readonly AlignedLineupEntry[];
  playerStats: FootballPlayerStatsByGameRecord;
  /** Switches the modal to the lineup that was tapped. */
  onPress: () => void;
}

/** The manager's lineups that include the player. Renders `null` if there are none. */
export const AlignedInLineups = ({ lineups, playerStats, onPress }: AlignedInLineupsProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const openLineup = (lineupId: string) => {
    dispatch(setStatsModalLineupId(lineupId));
    onPress();
  };
  const lineupsById = useAppSelector((state) => state.footballLineups.entities);
  const loadedLineups = lineups.filter((alignedLineup) => lineupsById[getAlignedLineupId(alignedLineup)]);
  const request = useManagerLineups(playerStats, loadedLineups.length < lineups.length);
  if (!loadedLineups.length && !request.isFetching && !request.isError) return null;
  return (
    <ThemedView style={styles.block}>
      <Title size="small" colorRef="onSurfaceVariant">
        {t('playerStatsModal.alignedIn')}
      </Title>
      <RequestResult
        small
        request={request}
        hasData={loadedLineups.length > 0}
        loading={<ContainerSkeleton height={LINEUP_SUMMARY_ITEM_HEIGHT} />}
      >
        {loadedLineups.map((alignedLineup) => (
          <LineupRankInStatsModal
            key={getAlignedLineupId(alignedLineup)}
            lineupInfo={alignedLineup}
            playerScore={getScoreByPosition(alignedLineup.position, playerStats.stats)}
            onPress={openLineup}
          />
        ))}
      </RequestResult>
    </ThemedView>
  );
};

/**
 * Fetches the manager's lineups if they are missing, such as after opening a link, and keeps them up to date. The
 * totals depend on all players of a lineup, so they are refreshed even if this player isn't playing.
 */
const useManagerLineups = ({ id, playerId, gameId }: FootballPlayerStatsByGameRecord, areLineupsMissing: boolean) => {
  const ownSlug = useAppSelector(selectVexaloSlug);
  const rivalSlug = id.slice(getPlayerStatsByGameId(playerId, gameId).length);
  const managerSlug = rivalSlug || (ownSlug ?? '');
  const gameweek = useAppSelector((state) => selectGameweekOfGame(state, Sports.VexaloFootball, gameId));
  const request = useGetManagerFootballLineupsResultsQuery(
    areLineupsMissing && gameweek && managerSlug
      ? { gameweek, managerSlug, isOwn: managerSlug === ownSlug }
      : skipToken,
  );
  useLineupsAutoRefresh(managerSlug, gameweek);
  return request;
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m, width: '100%' },
});
