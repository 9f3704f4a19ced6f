import { useRef, useState } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { SheetPages } from '@/kit/sheets/SheetPages';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { resetStatsModal } from '@/store/games/statsModalSlice';
import { useAppDispatch } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { LINEUP_SHEET_HEIGHT, LineupResult } from './LineupResult';
import { PlayerStats } from './PlayerStats';

/** Bottom sheet with a football player's stats in a game. A second page shows a lineup that includes the player. */
export const FootballPlayerStatsModal = ({ route }: ScreenProps<'FootballPlayersStats'>) => {
  const { managerNickname, ...playerParams } = route.params;
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [pageIndex, setPageIndex] = useState<0 | 1>(0);
  const { BottomSheet, closeBottomSheet, snapToIndex } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    customSnapPoints: [LINEUP_SHEET_HEIGHT, BOTTOM_SHEET_MAX_HEIGHT],
    initialSnapIndex: 1,
    enableDynamicSizing: false,
    noHandle: true,
    onClose: () => {
      goBack();
      dispatch(resetStatsModal());
    },
  });
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const openLineup = () => {
    clearTimeout(resetTimer.current);
    snapToIndex(0);
    setPageIndex(1);
  };
  const closeLineup = () => {
    snapToIndex(1);
    setPageIndex(0);
    // Clear the lineup only after the transition, so that it stays visible until then. Opening another lineup cancels
    // the timer.
    resetTimer.current = setTimeout(() => dispatch(resetStatsModal()), MODAL_PUSH_TRANSITION_DELAY);
  };
  return (
    <BottomSheet>
      <SheetPages shownIndex={pageIndex} goBack={closeLineup} withoutDelay={pageIndex === 0}>
        <PlayerStats {...playerParams} closeModal={closeBottomSheet} openList={openLineup} />
        <LineupResult managerNickname={managerNickname} goBack={closeLineup} />
      </SheetPages>
    </BottomSheet>
  );
};
