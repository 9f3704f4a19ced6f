import type { ComponentType } from 'react';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { useFreshLineups } from '@/hooks/useFreshStandings';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  selectGameweekCenterSelectedGameWeek,
  selectLineupToShareFromDetailedModal,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShareFromDetailedModal } from '@/store/gameweeks/gameweekCenterSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { BaseballFullLineup } from './full/BaseballFullLineup';
import { BasketballFullLineup } from './full/BasketballFullLineup';

type Name = 'FootballDetailedLineupModal' | 'BasketballDetailedLineupModal' | 'BaseballDetailedLineupModal';

/** One lineup whole, above the list that it stands in. */
const detailedLineupModal = <Of extends Name>(name: Of, FullLineup: ComponentType<FullLineupProps>) =>
  function DetailedLineupModal({ route }: ScreenProps<Of>) {
    const { lineupId = '', managerSlug = '', managerNickname } = route.params;
    const write = useWrite();
    const dispatch = useAppDispatch();
    const goBack = useGoBack();
    const isOwn = useAppSelector(selectVexaloSlug) === managerSlug;
    const close = () => goBack(name);
    useFreshLineups(managerSlug, useAppSelector(selectGameweekCenterSelectedGameWeek));
    return (
      <SwipeableBottomModal backgroundColorRef="surfaceContainer" goBack={close}>
        <BottomSheetHeader
          displayDragIndicator
          backgroundColorRef="surfaceContainer"
          title={write('gwCenter.lineups.detail')}
          closeBottomSheet={close}
        />
        <FullLineup
          fromDetailedModal
          lineupId={lineupId}
          managerSlug={managerSlug}
          managerNickname={managerNickname}
          showHideBtn={isOwn}
          lineupToShareSelector={selectLineupToShareFromDetailedModal}
          resetShareLineupTriggered={() => dispatch(setLineupToShareFromDetailedModal(null))}
        />
      </SwipeableBottomModal>
    );
  };

export const FootballDetailedLineupModal = detailedLineupModal('FootballDetailedLineupModal', FootballFullLineup);
export const BasketballDetailedLineupModal = detailedLineupModal('BasketballDetailedLineupModal', BasketballFullLineup);
export const BaseballDetailedLineupModal = detailedLineupModal('BaseballDetailedLineupModal', BaseballFullLineup);
