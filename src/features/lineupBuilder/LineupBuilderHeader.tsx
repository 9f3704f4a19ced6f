import { StyleSheet } from 'react-native';
import { NewGameweekText } from '@/components/gameweeks/NewGameweekText';
import { SportPicker } from '@/components/gameweeks/SportPicker';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekByOffset } from '@/store/lineupBuilder/actions';
import {
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch } from '@/store/store';
import { isVerySmallDevice, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** The sport and the gameweek that lineups are prepared for, with the gameweeks before and after. */
export const LineupBuilderHeader = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const arrow = { filled: true, neutralTransparentBackground: true, small: isVerySmallDevice };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.row}>
      <CustomStatusbar />
      <SportPicker sportSelector={selectLineupBuilderSport} route="LineupBuilderSport" />
      <IconButton
        {...arrow}
        icon="ChevronLeft"
        label={upperFirst(translate('app.previousGameweek'))}
        onPress={() => dispatch(selectGameweekByOffset(-1))}
      />
      <NewGameweekText
        selectedGameweekSelector={selectLineupBuilderSelectedGameweek}
        currentGameweekNumberSelector={selectLineupBuilderCurrentGameweekNumber}
        nextGameweekNumberSelector={selectLineupBuilderNextGameweekNumber}
        previousGameweekNumberSelector={selectLineupBuilderPreviousGameweekNumber}
        openBottomSheet={() => push('LineupBuilderGameweek')}
      />
      <IconButton
        {...arrow}
        icon="ChevronRight"
        label={upperFirst(translate('app.nextGameweek'))}
        onPress={() => dispatch(selectGameweekByOffset(1))}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: isVerySmallDevice ? SPACING.xxs : SPACING.s,
    height: 80,
    paddingRight: MAIN_CONTAINER_PADDING,
    paddingLeft: SPACING.xs,
    width: '100%',
  },
});
