import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { LineupFooter } from '@/components/lineups/full/LineupFooter';
import { LineupHeader } from '@/components/lineups/LineupHeader';
import type { Sports } from '@/constants/sports';
import { useShareView } from '@/hooks/useShareView';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { USSportsLineupRecord } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { getRankColorRefSimple } from '@/theme/rankColors';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { formatUsSportsReward } from '@/utils/lineupRewards';

interface USFullLineupProps extends FullLineupProps {
  record: USSportsLineupRecord;
  sport: Sports;
  /** What it lacks for more; may be empty. */
  nextRewardText: string;
  projectedRank?: number;
  /** The short id by which rankings name its tournament; baseball has none. */
  tournamentId?: string;
  /** Its cards. */
  children: ReactNode;
}

/** A basketball or baseball lineup whole: its tournament and rank, its cards, and what it wins. */
export const USFullLineup = ({
  record: { lineup, division, hidden, currentReward },
  sport,
  nextRewardText,
  projectedRank,
  tournamentId,
  children,
  lineupId,
  managerSlug,
  managerNickname,
  index,
  lineupIndexToShareSelector,
  resetShareLineupTriggered,
  fromDetailedModal,
  showHideBtn,
}: USFullLineupProps) => {
  const viewRef = useRef<View>(null);
  const { share, sharing } = useShareView({
    viewRef,
    shareLineupTriggered: useAppSelector(lineupIndexToShareSelector) === index,
    resetShareLineupTriggered,
  });
  const { rank, maxRank, minRank } = lineup;
  return (
    // Only a view that the phone really has can be made a picture.
    <View ref={viewRef} collapsable={false}>
      <ThemedView style={[styles.lineup, sharing && styles.sharing]}>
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
            pts={Number(lineup.score ?? 0)}
            rank={rank}
            rankColorRef={getRankColorRefSimple((rank ?? Infinity) < (division?.paidRankLimit ?? 0))}
            sport={sport}
            tournamentId={tournamentId}
            tournamentLogo={division?.logo}
            tournamentName={division?.displayName}
          />
        </View>
        <View style={styles.cards}>{children}</View>
        <View style={styles.padded}>
          <LineupFooter
            lineupId={lineupId}
            managerSlug={managerSlug}
            maxRank={maxRank}
            minRank={minRank}
            projectedRank={projectedRank}
            nextRewardText={nextRewardText}
            rank={rank}
            reward={formatUsSportsReward(currentReward)}
          />
        </View>
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  lineup: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, overflow: 'hidden', width: '100%' },
  sharing: { borderRadius: 0 },
  padded: { paddingHorizontal: SPACING.m },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
