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
  /** Props for the header, apart from those that this component sets itself. */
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
  /** The lineup's cards. */
  children: ReactNode;
}

/** A full lineup of any sport, with its header and footer. It can be shared as an image. */
export const FullLineupFrame = ({
  rank,
  header,
  footer,
  children,
  lineupId,
  managerSlug,
  managerNickname,
  lineupIdToShareSelector,
  resetShareLineupTriggered,
  fromDetailedModal,
  showHideBtn,
}: FullLineupFrameProps) => {
  const backgroundColor = useThemeColor('surfaceContainer');
  const viewRef = useRef<View>(null);
  const { share, isSharing } = useShareView({
    viewRef,
    shareLineupTriggered: useAppSelector(lineupIdToShareSelector) === lineupId,
    resetShareLineupTriggered,
  });
  return (
    // The view must not be collapsed, because only native views can be captured as images.
    <View ref={viewRef} collapsable={false} style={[styles.lineup, { backgroundColor }, isSharing && styles.sharing]}>
      <View style={styles.padded}>
        <LineupHeader
          {...header}
          fromDetailedModal={fromDetailedModal}
          lineupId={lineupId}
          managerNickname={managerNickname}
          onPressShareButton={share}
          rank={rank}
          sharing={isSharing}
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
