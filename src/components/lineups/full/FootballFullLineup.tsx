import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineupHeader } from '@/components/lineups/LineupHeader';
import { Sports } from '@/constants/sports';
import { useGetNextRewardsText } from '@/hooks/useGetNextRewardsText';
import { useShareView } from '@/hooks/useShareView';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { selectFootballLineupById, selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getRankColorRef } from '@/theme/rankColors';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { getCoinsReward } from '@/utils/getCoinsReward';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { FootballLineupCards } from './FootballLineupCards';
import type { FullLineupProps } from './fullLineupProps';
import { LineupFooter } from './LineupFooter';

export interface FootballFullLineupProps extends FullLineupProps {
  /** Nothing inside the cards can be pressed. */
  disableLinks?: boolean;
}

/** A football lineup whole: its competition and rank, its five cards, and what it wins. */
export const FootballFullLineup = ({
  lineupId,
  managerSlug,
  managerNickname,
  index,
  lineupIndexToShareSelector,
  resetShareLineupTriggered,
  fromDetailedModal,
  disableLinks = false,
  showHideBtn = true,
}: FootballFullLineupProps) => {
  const translate = useTranslate();
  const getNextRewardsText = useGetNextRewardsText();
  const backgroundColor = useThemeColor('surfaceContainer');
  const record = useAppSelector((state) => selectFootballLineupById(state, lineupId));
  const results = useAppSelector((state) => selectFootballLineupsResults(state, managerSlug));
  const isOwn = useAppSelector(selectVexaloSlug) === managerSlug;
  const viewRef = useRef<View>(null);
  const { share, sharing } = useShareView({
    viewRef,
    shareLineupTriggered: useAppSelector(lineupIndexToShareSelector) === index,
    resetShareLineupTriggered,
  });
  if (!record || !results) return null;

  const { lineup, competition, players, hidden, reward, targetThresholdScore } = record;
  const cards = [...(players?.rare_players ?? []), ...(players?.common_players ?? [])];
  if (!cards.length) {
    return <Body colorRef="onSurfaceVariant">{translate('gwCenter.lineups.noPlayers')}</Body>;
  }
  const { Rank: rank, MaxRank, MinRank, ProjectedRank } = lineup;
  const score = Number(lineup.Score ?? 0);
  return (
    // Only a view that the phone really has can be made a picture.
    <View ref={viewRef} collapsable={false} style={[styles.lineup, { backgroundColor }, sharing && styles.sharing]}>
      <View style={styles.padded}>
        <LineupHeader
          fromDetailedModal={fromDetailedModal}
          isHidden={hidden}
          lineupId={lineupId}
          lineupIndex={index}
          managerNickname={managerNickname}
          onPressShareButton={share}
          sharing={sharing}
          showHideBtn={showHideBtn}
          pts={score}
          rank={rank}
          rankColorRef={getRankColorRef(competition, rank ?? Infinity)}
          sport={Sports.VexaloFootball}
          tournamentId={competition?.DivisionId?.replace(competition.GameWeek ?? '', '')}
          tournamentLogo={competition?.LogoUrl}
          tournamentName={competition?.DisplayName}
          thresholdTarget={targetThresholdScore}
          divisionName={competition?.DivisionNumber}
          rarity={competition?.RarityType}
        />
      </View>
      <View style={styles.cards}>
        <FootballLineupCards
          disabled={disableLinks}
          playersResults={sortLineupPlayers(cards)}
          managerNickname={managerNickname}
          managerSlug={isOwn ? '' : managerSlug}
        />
      </View>
      <View style={styles.padded}>
        <LineupFooter
          coinsReward={getCoinsReward(competition?.CoinsRewards, score)}
          divisionId={competition?.DivisionId}
          divisionNumber={competition?.DivisionNumber}
          lineupId={lineupId}
          managerSlug={managerSlug}
          maxRank={MaxRank}
          minRank={MinRank}
          projectedRank={ProjectedRank}
          nextRewardText={getNextRewardsText(results.next_rewards?.[lineupId], rank)}
          rank={rank}
          reward={reward}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  lineup: {
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.s,
    overflow: 'hidden',
    width: '100%',
  },
  padded: { paddingHorizontal: SPACING.m },
  sharing: { borderRadius: 0 },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
