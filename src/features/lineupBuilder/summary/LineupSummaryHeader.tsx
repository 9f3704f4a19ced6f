import { StyleSheet, View } from 'react-native';
import { LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT } from '@/features/lineupBuilder/lineupSummarySizes';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { toggleLineupSummaryShowCardBack } from '@/store/lineupBuilder/lineupSummarySlice';
import {
  selectCurrentFootballLineup,
  selectGameweekOfSelectedLineup,
  selectLineupBuilderCompetitionForLineup,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectActiveCarouselIndex } from '@/store/lineupBuilder/summarySelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';

/** Returns the gameweek number that is shown to users, which differs from the one in requests. */
export const useDisplayedGameweekNumber = () => {
  const gameweek = useAppSelector(selectGameweekOfSelectedLineup);
  return gameweek ? String(getDisplayedGameweekNumber(gameweek.GwNumber)) : '';
};

/** Returns the lineup's gameweek and team number, such as "GW #48 - Team 2". */
export const useFootballLineupSubtitle = () => {
  const gameweek = useDisplayedGameweekNumber();
  const { maxNbEntries = 1 } = useAppSelector(selectLineupBuilderCompetitionForLineup) ?? {};
  const teamNumber = useAppSelector(selectCurrentFootballLineup)?.lineupTeamNumber;
  return `GW #${gameweek}${maxNbEntries > 1 && teamNumber ? ` - Team ${teamNumber}` : ''}`;
};

interface LineupSummaryHeaderProps {
  /** The gameweek and team, or the projected score. */
  subtitle: string;
}

export const LineupSummaryHeader = ({ subtitle }: LineupSummaryHeaderProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const push = useNavigationPush();
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const areCardsShown = useAppSelector(selectActiveCarouselIndex) === 0;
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
          label={t('app.turnCards')}
          disabled={!areCardsShown}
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

/** Space for the two buttons on the right. The same space is left free on the left, so that the title is centered. */
const BUTTONS_WIDTH = 2 * SMALL_ICON_BUTTON_LENGTH + SPACING.s;
/** The subtitle may be wider than the title, because it is below the buttons. */
const SUBTITLE_WIDTH = layout.width - 2 * SPACING.l;

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    height: LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT + layout.topInset,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m, // small enough for the last button's hit area to reach the screen's edge
    paddingTop: layout.topInset + SPACING.xxs,
  },
  texts: {
    alignItems: 'center',
    gap: SPACING.xxs,
    left: BUTTONS_WIDTH + SPACING.s,
    pointerEvents: 'none',
    position: 'absolute',
    right: BUTTONS_WIDTH + SPACING.s,
    top: layout.topInset + SPACING.s,
  },
  subtitle: { maxWidth: SUBTITLE_WIDTH, textAlign: 'center', width: SUBTITLE_WIDTH },
  buttons: { flexDirection: 'row' },
});
