import { StyleSheet, View } from 'react-native';
import { Captain } from '@/components/players/Captain';
import { LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT } from '@/features/lineupBuilder/lineupSummarySizes';
import { editLineup, saveOrTell } from '@/features/lineupBuilder/openLineup';
import { LineupCappedPercentage, LineupCappedRemainingPoints } from '@/features/lineupBuilder/selection/LineupCapped';
import { LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING } from '@/features/lineupBuilder/selection/selectionSizes';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { navigateInTab } from '@/platform/navigation';
import { showGameweekOfLineup } from '@/store/lineupBuilder/actions';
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

/** The captain that is missing, else what is left of a capped lineup. */
const FirstLine = () => {
  const write = useWrite();
  const pickCaptain = useAppSelector(selectPickCaptain);
  const isCapped = useAppSelector(selectCompetitionIsCapped);
  const cap = {
    cappedLimit: useAppSelector(selectCompetitionCappedLimit),
    lineupCost: useAppSelector(selectLineupCost),
  };
  if (pickCaptain) {
    return (
      <View style={styles.captain}>
        <Captain width={16} fillColorRef="onSurfaceVariant" colorRef="surfaceContainerHigh" />
        <Body colorRef="onSurfaceVariant">{write('lineupBuilder.summary.selectCaptain')}</Body>
      </View>
    );
  }
  if (!isCapped) return null;
  return (
    <View style={styles.cap}>
      <LineupCappedRemainingPoints {...cap} />
      <LineupCappedPercentage {...cap} />
    </View>
  );
};

interface LineupSummaryFooterProps {
  /** The lineup stood in a draft before; a new one is saved here. */
  editMode: boolean;
}

export const LineupSummaryFooter = ({ editMode }: LineupSummaryFooterProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const raiseShield = useTapShield();
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const pickCaptain = useAppSelector(selectPickCaptain);
  const isSharing = useAppSelector(selectSharingLineup);
  useNavigationBar(useThemeColor('surfaceContainerHighest'));
  if (!lineup) return null;

  // Lineups of the other sports were saved on the way here.
  const saveAndClose = () => {
    raiseShield(SLOW_DOUBLE_TAP); // the market's tab lies below this button
    if (isFootballLineup(lineup)) void dispatch(saveOrTell(lineup));
    dispatch(showGameweekOfLineup());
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
            title={write('lineupBuilder.menu.share')}
            isLoading={isSharing}
            onPress={() => dispatch(setSharingLineup(true))}
          />
        </View>
        <View style={styles.button}>
          <FilledButton
            primary
            title={write(editMode ? 'lineupBuilder.menu.edit' : 'lineupBuilder.summary.saveLineup')}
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
