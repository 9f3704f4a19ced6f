import { StyleSheet, View } from 'react-native';
import { LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT } from '@/features/lineupBuilder/lineupSummarySizes';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { toggleLineupSummaryShowCardBack } from '@/store/lineupBuilder/lineupSummarySlice';
import {
  selectCurrentFootballLineup,
  selectGameweekOfLineup,
  selectLineupBuilderCompetitionForLineup,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectActiveCarouselIndex } from '@/store/lineupBuilder/summarySelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';

/** As managers know it. */
export const useFootballGameweekNumber = () => {
  const gameweek = useAppSelector(selectGameweekOfLineup);
  return gameweek ? String(getShownGameweekNumber(gameweek.GwNumber)) : '';
};

/** "GW #48 - Team 2" */
export const useFootballSubtitle = () => {
  const gameweek = useFootballGameweekNumber();
  const { maxNbEntries = 1 } = useAppSelector(selectLineupBuilderCompetitionForLineup) ?? {};
  const team = useAppSelector(selectCurrentFootballLineup)?.lineupTeamNumber;
  return `GW #${gameweek}${maxNbEntries > 1 && team ? ` - Team ${team}` : ''}`;
};

interface LineupSummaryHeaderProps {
  /** What the lineup is entered for, or what it is expected to score. */
  subtitle: string;
}

export const LineupSummaryHeader = ({ subtitle }: LineupSummaryHeaderProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const push = useNavigationPush();
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const hasCards = useAppSelector(selectActiveCarouselIndex) === 0;
  return (
    <View style={styles.header}>
      <IconButton white small icon="ChevronLeft" onPress={() => goBack()} />
      <View style={styles.texts}>
        <Title size="small" role="heading" colorRef="white" {...singleLineCropped}>
          {competition?.fullName}
        </Title>
        <Label size="small" colorRef="white" {...singleLineCropped} style={styles.subtitle}>
          {subtitle}
        </Label>
      </View>
      <View style={styles.buttons}>
        <IconButton
          white
          small
          closed={['right']}
          icon="Flip360"
          label={write('app.turnCards')}
          disabled={!hasCards}
          onPress={() => dispatch(toggleLineupSummaryShowCardBack())}
        />
        <IconButton
          white
          small
          closed={['left']}
          icon="MoreHoriz"
          disabled={!lineup}
          onPress={() => push('LineupSummaryModal')}
        />
      </View>
    </View>
  );
};

/** The title stands in the middle of the screen: as much room on its left as the two buttons take on its right. */
const SIDE = 2 * SMALL_ICON_BUTTON_LENGTH + SPACING.s;
/** It stands below the buttons, where there is more room. */
const SUBTITLE = layout.width - 2 * SPACING.l;

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    height: LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT + layout.topInset,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m, // a finger feels the last button up to the screen's edge
    paddingTop: layout.topInset + SPACING.xxs,
  },
  texts: {
    alignItems: 'center',
    gap: SPACING.xxs,
    left: SIDE + SPACING.s,
    pointerEvents: 'none',
    position: 'absolute',
    right: SIDE + SPACING.s,
    top: layout.topInset + SPACING.s,
  },
  subtitle: { maxWidth: SUBTITLE, textAlign: 'center', width: SUBTITLE },
  buttons: { flexDirection: 'row' },
});
