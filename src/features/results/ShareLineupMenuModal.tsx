import { useGoBack } from '@/hooks/useGoBack';
import { useHideLineupWithUndo } from '@/hooks/useHideLineupWithUndo';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigateInTab } from '@/platform/navigation';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShare, setLineupToShareFromDetailedModal } from '@/store/gameweeks/gameweekCenterSlice';
import { changeGameweekByNumber, changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { updateRankingsTournament } from '@/store/results/leaderboardsOperations';
import { selectFootballLineupById, selectSportOfLineup } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useHideLineupActions } from './list/useHideLineupActions';

/** Menu for sharing or hiding one of the user's lineups, or opening its leaderboard. */
export const ShareLineupMenuModal = ({ route }: ScreenProps<'ShareLineupMenuModal'>) => {
  const { fromDetailedModal, isHidden, lineupId = '', title = '', tournamentId = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { hide, unhide } = useHideLineupWithUndo(useHideLineupActions(lineupId));
  const sport = useAppSelector((state) => selectSportOfLineup(state, lineupId));
  const selectedSport = useAppSelector(selectGameweekCenterSport);
  const gameweekNumber = useAppSelector((state) => selectFootballLineupById(state, lineupId)?.gameweekNumber);
  const selectedGameweekNumber = useAppSelector(selectGameweekCenterSelectedGameweekNumber);
  const closeMenu = () => goBack();

  const openLeaderboard = () => {
    // The lineup may have been opened in another tab, while another sport is selected in the gameweek center.
    if (sport !== selectedSport) void dispatch(changeGameweekCenterSport(sport));
    // The lineup may have been opened from an old game, whose gameweek isn't the selected one.
    if (gameweekNumber && gameweekNumber !== selectedGameweekNumber) dispatch(changeGameweekByNumber(gameweekNumber));
    dispatch(updateRankingsTournament(tournamentId));
    navigateInTab('GameweekCenterNavigator', 'Leaderboards', undefined, false);
  };
  const shareLineup = () => {
    closeMenu();
    // The list and the detailed modal may both render this lineup. Only the copy that opened the menu is captured.
    dispatch(fromDetailedModal ? setLineupToShareFromDetailedModal(lineupId) : setLineupToShare(lineupId));
  };
  const toggleVisibility = () => {
    closeMenu();
    void (isHidden ? unhide() : hide());
  };
  return (
    <SwipeableBottomModal goBack={closeMenu}>
      <BottomSheetHeader
        displayDragIndicator
        title={`${t('gwCenter.lineups.lineups', { count: 1 })} · ${title}`}
        closeBottomSheet={closeMenu}
      />
      {/* Baseball lineups have no `tournamentId`, because there are no baseball leaderboards. */}
      {!!tournamentId && (
        <BottomSheetListItem
          item={{ name: t('gwCenter.landing.leaderboards'), icon: 'EmojiEvents' }}
          onPressItem={openLeaderboard}
        />
      )}
      <BottomSheetListItem item={{ name: t('gwCenter.lineups.share'), icon: 'IosShare' }} onPressItem={shareLineup} />
      <BottomSheetListItem
        isLast
        item={{
          name: t(`gwCenter.lineups.${isHidden ? 'unhide' : 'hide'}`),
          icon: isHidden ? 'Visibility' : 'VisibilityOff',
        }}
        onPressItem={toggleVisibility}
      />
    </SwipeableBottomModal>
  );
};
