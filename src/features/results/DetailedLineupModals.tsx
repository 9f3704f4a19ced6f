import type { ComponentType } from 'react';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { useGoBack } from '@/hooks/useGoBack';
import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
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

type DetailedLineupModalName =
  | 'FootballDetailedLineupModal'
  | 'BasketballDetailedLineupModal'
  | 'BaseballDetailedLineupModal';

/** Creates a modal that shows a lineup with its cards. */
const createDetailedLineupModal = <Route extends DetailedLineupModalName>(
  modalName: Route,
  FullLineup: ComponentType<FullLineupProps>,
) =>
  function DetailedLineupModal({ route }: ScreenProps<Route>) {
    const { lineupId = '', managerSlug = '', managerNickname } = route.params;
    const t = useT();
    const dispatch = useAppDispatch();
    const goBack = useGoBack();
    const isOwnLineup = useAppSelector(selectVexaloSlug) === managerSlug;
    const closeModal = () => goBack(modalName);
    useLineupsAutoRefresh(managerSlug, useAppSelector(selectGameweekCenterSelectedGameWeek));
    return (
      <SwipeableBottomModal backgroundColorRef="surfaceContainer" goBack={closeModal}>
        <BottomSheetHeader
          displayDragIndicator
          backgroundColorRef="surfaceContainer"
          title={t('gwCenter.lineups.detail')}
          closeBottomSheet={closeModal}
        />
        <FullLineup
          fromDetailedModal
          lineupId={lineupId}
          managerSlug={managerSlug}
          managerNickname={managerNickname}
          showHideBtn={isOwnLineup}
          lineupIdToShareSelector={selectLineupToShareFromDetailedModal}
          resetShareLineupTriggered={() => dispatch(setLineupToShareFromDetailedModal(null))}
        />
      </SwipeableBottomModal>
    );
  };

export const FootballDetailedLineupModal = createDetailedLineupModal('FootballDetailedLineupModal', FootballFullLineup);
export const BasketballDetailedLineupModal = createDetailedLineupModal(
  'BasketballDetailedLineupModal',
  BasketballFullLineup,
);
export const BaseballDetailedLineupModal = createDetailedLineupModal('BaseballDetailedLineupModal', BaseballFullLineup);
