import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineupHeader, type LineupHeaderProps } from '@/components/lineups/LineupHeader';
import { useShareView } from '@/hooks/useShareView';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { FullLineupProps } from './fullLineupProps';
import { LineupFooter, type LineupFooterProps } from './LineupFooter';

interface FullLineupFrameProps extends FullLineupProps {
  rank?: number;
  /** What its head tells beyond that. */
  header: Pick<
    LineupHeaderProps,
    | 'divisionName'
    | 'isHidden'
    | 'pts'
    | 'rankColorRef'
    | 'rarity'
    | 'sport'
    | 'thresholdTarget'
    | 'tournamentId'
    | 'tournamentLogo'
    | 'tournamentName'
  >;
  footer: Omit<LineupFooterProps, 'lineupId' | 'managerSlug' | 'rank'>;
  /** Its cards. */
  children: ReactNode;
}

/** A lineup of any sport whole, between its head and its foot. It can be shared as a picture. */
export const FullLineupFrame = ({
  rank,
  header,
  footer,
  children,
  lineupId,
  managerSlug,
  managerNickname,
  lineupToShareSelector,
  resetShareLineupTriggered,
  fromDetailedModal,
  showHideBtn,
}: FullLineupFrameProps) => {
  const backgroundColor = useThemeColor('surfaceContainer');
  const viewRef = useRef<View>(null);
  const { share, sharing } = useShareView({
    viewRef,
    shareLineupTriggered: useAppSelector(lineupToShareSelector) === lineupId,
    resetShareLineupTriggered,
  });
  return (
    // Only a view that the phone really has can be made a picture.
    <View ref={viewRef} collapsable={false} style={[styles.lineup, { backgroundColor }, sharing && styles.sharing]}>
      <View style={styles.padded}>
        <LineupHeader
          {...header}
          fromDetailedModal={fromDetailedModal}
          lineupId={lineupId}
          managerNickname={managerNickname}
          onPressShareButton={share}
          rank={rank}
          sharing={sharing}
          showHideBtn={showHideBtn}
        />
      </View>
      <View style={styles.cards}>{children}</View>
      <View style={styles.padded}>
        <LineupFooter {...footer} lineupId={lineupId} managerSlug={managerSlug} rank={rank} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  lineup: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, overflow: 'hidden', width: '100%' },
  padded: { paddingHorizontal: SPACING.m },
  sharing: { borderRadius: 0 },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
