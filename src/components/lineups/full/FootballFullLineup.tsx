import { Sports } from '@/constants/sports';
import { useGetNextRewardsText } from '@/hooks/useGetNextRewardsText';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { selectFootballLineupById, selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getRankColorRef } from '@/theme/statColors';
import { getCoinsReward } from '@/utils/getCoinsReward';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { FootballLineupCards } from './FootballLineupCards';
import { FullLineupFrame } from './FullLineupFrame';
import type { FullLineupProps } from './fullLineupProps';

interface FootballFullLineupProps extends FullLineupProps {
  /** Prevents the user from opening the players and games of the cards. */
  disableLinks?: boolean;
}

/** A full football lineup with its competition, rank, cards and rewards. */
export const FootballFullLineup = ({ disableLinks = false, ...props }: FootballFullLineupProps) => {
  const { lineupId, managerSlug, managerNickname } = props;
  const translate = useTranslate();
  const getNextRewardsText = useGetNextRewardsText();
  const lineupRecord = useAppSelector((state) => selectFootballLineupById(state, lineupId));
  const results = useAppSelector((state) => selectFootballLineupsResults(state, managerSlug, lineupId));
  const isOwnLineup = useAppSelector(selectVexaloSlug) === managerSlug;
  if (!lineupRecord || !results) return null;

  const { lineup, competition, players, hidden, reward, targetThresholdScore } = lineupRecord;
  const cards = [...(players?.rare_players ?? []), ...(players?.common_players ?? [])];
  if (!cards.length) {
    return <Body colorRef="onSurfaceVariant">{translate('gwCenter.lineups.noPlayers')}</Body>;
  }
  const rank = lineup.Rank;
  const score = Number(lineup.Score ?? 0);
  return (
    <FullLineupFrame
      {...props}
      rank={rank}
      header={{
        isHidden: hidden,
        pts: score,
        rankColorRef: getRankColorRef(competition, rank ?? Infinity),
        sport: Sports.VexaloFootball,
        tournamentId: competition?.DivisionId?.replace(competition.GameWeek ?? '', ''),
        tournamentLogo: competition?.LogoUrl,
        tournamentName: competition?.DisplayName,
        thresholdTarget: targetThresholdScore,
        divisionName: competition?.DivisionNumber,
        rarity: competition?.RarityType,
      }}
      footer={{
        coinsReward: getCoinsReward(competition?.CoinsRewards, score),
        divisionId: competition?.DivisionId,
        divisionNumber: competition?.DivisionNumber,
        maxRank: lineup.MaxRank,
        minRank: lineup.MinRank,
        projectedRank: lineup.ProjectedRank,
        nextRewardText: getNextRewardsText(results.next_rewards?.[lineupId], rank),
        reward,
      }}
    >
      <FootballLineupCards
        disabled={disableLinks}
        playersResults={sortLineupPlayers(cards)}
        managerNickname={managerNickname}
        managerSlug={isOwnLineup ? '' : managerSlug}
      />
    </FullLineupFrame>
  );
};
