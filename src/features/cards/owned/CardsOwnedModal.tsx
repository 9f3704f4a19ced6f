import { useGoBack } from '@/hooks/useGoBack';
import { SheetPages } from '@/kit/sheets/SheetPages';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { CardModalWrapper } from './CardModalWrapper';
import { CardOwnedModalMainComponent } from './CardOwnedModalMainComponent';
import { useCardModalPages } from './useCardModalPages';

/** Lists the user's cards for the player whose page opened this bottom sheet. */
export const CardsOwnedModal = ({ route: { params } }: ScreenProps<'CardsOwnedModal'>) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, params?.routeId ?? '')) ?? '';
  const closeRoute = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
    enableDynamicSizing: false,
    onClose: () => closeRoute('CardsOwnedModal'),
  });
  const { shownIndex, openCard, goBack } = useCardModalPages();
  return (
    <BottomSheet>
      <SheetPages withoutDelay shownIndex={shownIndex} goBack={goBack}>
        <CardOwnedModalMainComponent closeModal={closeBottomSheet} openList={openCard} playerId={playerId} />
        <CardModalWrapper onGoBack={goBack} />
      </SheetPages>
    </BottomSheet>
  );
};
