import { CardModalWrapper } from '@/components/cards/CardModalWrapper';
import { CardOwnedModalMainComponent } from '@/components/cards/CardOwnedModalMainComponent';
import { useCardModalPages } from '@/components/cards/useCardModalPages';
import { SheetPages } from '@/components/sheets/SheetPages';
import { useBottomSheetInModal } from '@/components/sheets/useBottomSheetInModal';
import { useGoBack } from '@/hooks/useGoBack';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';

/** The manager's cards of the player whose page has opened it. */
export const CardsOwnedModal = ({ route: { params } }: ScreenProps<'CardsOwnedModal'>) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, params?.routeId ?? '')) ?? '';
  const leave = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
    enableDynamicSizing: false,
    onClose: () => leave('CardsOwnedModal'),
  });
  const { shown, openCard, goBack } = useCardModalPages();
  return (
    <BottomSheet>
      <SheetPages atOnce shown={shown}>
        <CardOwnedModalMainComponent closeModal={closeBottomSheet} openList={openCard} playerId={playerId} />
        <CardModalWrapper onGoBack={goBack} />
      </SheetPages>
    </BottomSheet>
  );
};
