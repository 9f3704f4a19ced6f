import { StyleSheet, View } from 'react-native';
import { Captain } from '@/components/players/Captain';
import { LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT } from '@/features/lineupBuilder/lineupSummarySizes';
import { editLineup, saveLineupOrShowError } from '@/features/lineupBuilder/openLineup';
import { LineupCappedPercentage, LineupCappedRemainingPoints } from '@/features/lineupBuilder/selection/LineupCapped';
import { LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING } from '@/features/lineupBuilder/selection/selectionSizes';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { navigateInTab } from '@/platform/navigation';
import { showGameweekOfSelectedLineup } from '@/store/lineupBuilder/actions';
import { setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import {
  selectLineupBuilderSelectedLineup,
  selectLineupCost,
  selectPickCaptain,
} from '@/store/lineupBuilder/selectedLineup';
import { selectSharingLineup } from '@/store/lineupBuilder/selectors';
import { selectCompetitionCappedLimit, selectCompetitionIsCapped } from '@/store/lineupBuilder/summarySelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { isFootballLineup } from '@/utils/lineupCards';

/**
 * Asks the user to pick a captain if the lineup still needs one. If not, shows the remaining points of a capped lineup.
 */
const FirstLine = () => {
  const t = useT();
  const pickCaptain = useAppSelector(selectPickCaptain);
  const isCapped = useAppSelector(selectCompetitionIsCapped);
  const capProps = {
    cappedLimit: useAppSelector(selectCompetitionCappedLimit),
    lineupCost: useAppSelector(selectLineupCost),
  };
  if (pickCaptain) {
    return (
      <View style={styles.captain}>
        <Captain width={16} fillColorRef="onSurfaceVariant" colorRef="surfaceContainerHigh" />
        <Body colorRef="onSurfaceVariant">{t('lineupBuilder.summary.selectCaptain')}</Body>
      </View>
    );
  }
  if (!isCapped) return null;
  return (
    <View style={styles.cap}>
      <LineupCappedRemainingPoints {...capProps} />
      <LineupCappedPercentage {...capProps} />
    </View>
  );
};

interface LineupSummaryFooterProps {
  /**
   * Whether the lineup was opened from the list of drafts. The main button then edits the lineup instead of saving it.
   */
  editMode: boolean;
}

export const LineupSummaryFooter = ({ editMode }: LineupSummaryFooterProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const blockNextTap = useTapShield();
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const pickCaptain = useAppSelector(selectPickCaptain);
  const isSharing = useAppSelector(selectSharingLineup);
  useNavigationBar(useThemeColor('surfaceContainerHighest'));
  if (!lineup) return null;

  // Only football lineups still have to be saved here. Lineups of other sports were saved before this screen opened.
  const saveAndClose = () => {
    // Prevents a double tap from opening the market tab, which appears in the button's place.
    blockNextTap(SLOW_DOUBLE_TAP_MS);
    if (isFootballLineup(lineup)) void dispatch(saveLineupOrShowError(lineup));
    dispatch(showGameweekOfSelectedLineup());
    navigateInTab('LineupBuilderNavigator', 'LineupBuilder', undefined);
  };
  return (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.footer}>
      <FirstLine />
      <View style={styles.buttons}>
        <View style={styles.button}>
          <FilledButton
            secondary
            icon="IosShare"
            title={t('lineupBuilder.menu.share')}
            isLoading={isSharing}
            onPress={() => dispatch(setSharingLineup(true))}
          />
        </View>
        <View style={styles.button}>
          <FilledButton
            primary
            title={t(editMode ? 'lineupBuilder.menu.edit' : 'lineupBuilder.summary.saveLineup')}
            disabled={pickCaptain}
            onPress={editMode ? () => dispatch(editLineup(lineup)) : saveAndClose}
          />
        </View>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    height: LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT + layout.bottomInset,
    justifyContent: 'space-evenly',
    paddingBottom: layout.bottomInset,
    paddingHorizontal: LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING,
  },
  buttons: { flexDirection: 'row', gap: SPACING.m, width: '100%' },
  button: { flex: 1 },
  captain: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  cap: { gap: SPACING.s },
});
