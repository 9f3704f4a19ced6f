import { StyleSheet, View } from 'react-native';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetHandle } from '@/kit/sheets/BottomSheetHandle';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectStatsModalLineupId, selectStatsModalUserSlug } from '@/store/games/selectors';
import { selectLineupToShareFromDetailedModal } from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShareFromDetailedModal } from '@/store/gameweeks/gameweekCenterSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';
import { layout, SPACING } from '@/theme/sizes';

/** Height of the bottom sheet while it shows a lineup. The whole lineup fits, even on the widest phones. */
export const LINEUP_SHEET_HEIGHT = 480;

interface LineupResultProps {
  /** Defaults to the user's own nickname. */
  managerNickname?: string;
  goBack: () => void;
}

/** The lineup that was selected in the player's stats. */
export const LineupResult = ({ managerNickname, goBack }: LineupResultProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const lineupId = useAppSelector(selectStatsModalLineupId);
  const managerSlug = useAppSelector(selectStatsModalUserSlug);
  const ownNickname = useAppSelector(selectUserNickname);
  const isOwnLineup = useAppSelector(selectVexaloSlug) === managerSlug;
  if (!lineupId) return null;
  return (
    <ThemedView style={styles.page}>
      {/* The page is taller than the sheet, so this view limits the scrollable area to the visible part. */}
      <View style={{ height: LINEUP_SHEET_HEIGHT + layout.bottomInset }}>
        <BottomSheetHandle backgroundColorRef="outline" />
        <ThemedView borderColorRef="outlineVariant" style={styles.header}>
          <IconButton neutral icon="ChevronLeft" onPress={goBack} />
          <Title size="small" colorRef="onSurfaceVariant">
            {t('gwCenter.lineups.detail')}
          </Title>
        </ThemedView>
        <SheetScrollView>
          <View style={styles.lineup}>
            <FootballFullLineup
              disableLinks
              fromDetailedModal
              lineupId={lineupId}
              managerSlug={managerSlug}
              managerNickname={managerNickname ?? ownNickname}
              lineupIdToShareSelector={selectLineupToShareFromDetailedModal}
              resetShareLineupTriggered={() => dispatch(setLineupToShareFromDetailedModal(null))}
              showHideBtn={isOwnLineup}
            />
          </View>
        </SheetScrollView>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', gap: SPACING.s, padding: SPACING.xs },
  lineup: { paddingTop: SPACING.m },
});
