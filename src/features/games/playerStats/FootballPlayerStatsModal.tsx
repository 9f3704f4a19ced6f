import { useRef, useState } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { SheetPages } from '@/kit/sheets/SheetPages';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { resetStatsModal } from '@/store/games/statsModalSlice';
import { useAppDispatch } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { LINEUP_HEIGHT, LineupResult } from './LineupResult';
import { PlayerStats } from './PlayerStats';

/** How a football player did in a game, and beside it one of the lineups that hold him. */
export const FootballPlayerStatsModal = ({ route }: ScreenProps<'FootballPlayersStats'>) => {
  const { managerNickname, ...player } = route.params;
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [page, setPage] = useState<0 | 1>(0);
  const { BottomSheet, closeBottomSheet, snapToIndex } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    customSnapPoints: [LINEUP_HEIGHT, BOTTOM_SHEET_MAX_HEIGHT],
    initialSnapIndex: 1,
    enableDynamicSizing: false,
    noHandle: true,
    onClose: () => {
      goBack();
      dispatch(resetStatsModal());
    },
  });
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  const openLineup = () => {
    clearTimeout(end.current);
    snapToIndex(0);
    setPage(1);
  };
  const leaveLineup = () => {
    snapToIndex(1);
    setPage(0);
    // It is still seen while it slides away, and another one may be chosen meanwhile.
    end.current = setTimeout(() => dispatch(resetStatsModal()), MODAL_PUSH_TRANSITION_DELAY);
  };
  return (
    <BottomSheet>
      <SheetPages shown={page} goBack={leaveLineup} atOnce={page === 0}>
        <PlayerStats {...player} closeModal={closeBottomSheet} openList={openLineup} />
        <LineupResult managerNickname={managerNickname} goBack={leaveLineup} />
      </SheetPages>
    </BottomSheet>
  );
};
