import { useGoBack } from '@/hooks/useGoBack';
import { useHideWithUndo } from '@/hooks/useHideWithUndo';
import { useWrite } from '@/hooks/useWrite';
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
import { useHideLineup } from './list/useHideLineup';

/** What the manager can do with one of his lineups. */
export const ShareLineupMenuModal = ({ route }: ScreenProps<'ShareLineupMenuModal'>) => {
  const { fromDetailedModal, isHidden, lineupId = '', title = '', tournamentId = '' } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { hide, unhide } = useHideWithUndo(useHideLineup(lineupId));
  const sport = useAppSelector((state) => selectSportOfLineup(state, lineupId));
  const shownSport = useAppSelector(selectGameweekCenterSport);
  const gameweekNumber = useAppSelector((state) => selectFootballLineupById(state, lineupId)?.gameweekNumber);
  const shownNumber = useAppSelector(selectGameweekCenterSelectedGameweekNumber);
  const close = () => goBack();

  const openLeaderboard = () => {
    // Whoever found the lineup in another tab may have left the gameweek center at another sport.
    if (sport !== shownSport) void dispatch(changeGameweekCenterSport(sport));
    // An old game shows lineups of its own gameweek.
    if (gameweekNumber && gameweekNumber !== shownNumber) dispatch(changeGameweekByNumber(gameweekNumber));
    dispatch(updateRankingsTournament(tournamentId));
    navigateInTab('GameweekCenterNavigator', 'Leaderboards', undefined, false);
  };
  const share = () => {
    close();
    // Only the copy of the lineup that has opened the menu becomes a picture.
    dispatch(fromDetailedModal ? setLineupToShareFromDetailedModal(lineupId) : setLineupToShare(lineupId));
  };
  const toggleVisibility = () => {
    close();
    void (isHidden ? unhide() : hide());
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={`${write('gwCenter.lineups.lineups', { count: 1 })} · ${title}`}
        closeBottomSheet={close}
      />
      {/* Baseball has no rankings. */}
      {!!tournamentId && (
        <BottomSheetListItem
          item={{ name: write('gwCenter.landing.leaderboards'), icon: 'EmojiEvents' }}
          onPressItem={openLeaderboard}
        />
      )}
      <BottomSheetListItem item={{ name: write('gwCenter.lineups.share'), icon: 'IosShare' }} onPressItem={share} />
      <BottomSheetListItem
        isLast
        item={{
          name: write(`gwCenter.lineups.${isHidden ? 'unhide' : 'hide'}`),
          icon: isHidden ? 'Visibility' : 'VisibilityOff',
        }}
        onPressItem={toggleVisibility}
      />
    </SwipeableBottomModal>
  );
};
