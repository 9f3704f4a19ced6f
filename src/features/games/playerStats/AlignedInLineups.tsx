import { skipToken } from '@reduxjs/toolkit/query';
import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { AlignedLineupEntry, FootballPlayerStatsByGameRecord } from '@/records/games';
import { selectFootballGameById } from '@/store/games/selectors';
import { setStatsModalLineupId } from '@/store/games/statsModalSlice';
import { selectGameweeksForSport } from '@/store/gameweeks/calendarSelectors';
import { useGetManagerFootballLineupsResultsQuery } from '@/store/results/managersApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { LINEUP_SUMMARY_ITEM_HEIGHT } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getScoreByPosition } from '@/utils/footballStats';
import { getCurrentGameweek } from '@/utils/gameweeks';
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
  const request = useOwnLineupsOfGame(playerStats.gameId, known.length < lineups.length);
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

/** Whoever came by a link has not seen his results yet. */
const useOwnLineupsOfGame = (gameId: string, areMissing: boolean) => {
  const kickOff = useAppSelector((state) => selectFootballGameById(state, gameId)?.game.GameTime);
  const gameweeks = useAppSelector((state) => selectGameweeksForSport(state, Sports.VexaloFootball));
  const managerSlug = useAppSelector(selectVexaloSlug);
  const gameweek = kickOff && getCurrentGameweek(gameweeks, Date.parse(kickOff));
  return useGetManagerFootballLineupsResultsQuery(
    areMissing && gameweek && managerSlug ? { gameweek, managerSlug, isOwn: true } : skipToken,
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m, width: '100%' },
});
