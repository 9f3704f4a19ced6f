import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { AlignedLineupEntry } from '@/records/games';
import { setStatsModalUserSlug } from '@/store/games/statsModalSlice';
import { selectFootballLineupById, selectNextRewardForFootballLineup } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getRankAndPointsColors } from '@/theme/statColors';
import { getAlignedLineupId, lineupIsLineupInfo } from '@/utils/alignedLineups';

export interface LineupRankInStatsModalProps {
  lineupInfo: AlignedLineupEntry;
  /** The player's score for the position of their card, before the card's power is applied. */
  playerScore: number;
  onPress: (lineupId: string) => void;
}

/** Rank and score of one of the manager's lineups that include the player. Tapping it opens the lineup. */
export const LineupRankInStatsModal = ({ lineupInfo, playerScore, onPress }: LineupRankInStatsModalProps) => {
  const dispatch = useAppDispatch();
  const lineupId = getAlignedLineupId(lineupInfo);
  const lineupRecord = useAppSelector((state) => selectFootballLineupById(state, lineupId));
  const ownSlug = useAppSelector(selectVexaloSlug) ?? '';
  const nextReward = useAppSelector((state) => selectNextRewardForFootballLineup(state, ownSlug, lineupId));
  if (!lineupRecord) return null;

  const { lineup, competition, reward } = lineupRecord;
  const managerSlug = lineup.VexaloUserSlug || ownSlug;
  const openLineup = () => {
    dispatch(setStatsModalUserSlug(managerSlug));
    onPress(lineupId);
  };
  return (
    <ThemedTouchableOpacity role="button" backgroundColorRef="transparent" onPress={openLineup}>
      <LineupRank
        disabled
        backgroundColorRef="surfaceContainerLow"
        renderHideBtn={false}
        rankColorRef={getRankAndPointsColors(competition, { Rank: lineup.Rank ?? 0, Top: lineup.Top }).rankColorRef}
        divisionNumber={competition?.DivisionNumber}
        rarity={competition?.RarityType}
        gapToNextReward={nextReward?.gap ?? 0}
        managerSlug={managerSlug}
        playerPower={lineupIsLineupInfo(lineupInfo) ? Number(lineupInfo.lineup_player?.Power ?? 0) : 0}
        playerScore={playerScore}
        rank={lineup.Rank}
        score={Number(lineup.Score ?? 0)}
        reward={reward}
        sport={Sports.VexaloFootball}
        tournamentLogoUrl={competition?.LogoUrl}
        tournamentName={competition?.DisplayName}
      />
    </ThemedTouchableOpacity>
  );
};
