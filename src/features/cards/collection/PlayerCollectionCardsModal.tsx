import { CardModalWrapper } from '@/features/cards/owned/CardModalWrapper';
import { useCardModalPages } from '@/features/cards/owned/useCardModalPages';
import { useGoBack } from '@/hooks/useGoBack';
import { SheetPages } from '@/kit/sheets/SheetPages';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { PlayerCollectionCards } from './PlayerCollectionCards';

/** All cards of a player that count for a collection: the manager's, and those that he could buy. */
export const PlayerCollectionCardsModal = ({ route }: ScreenProps<'PlayerCollectionCardsModal'>) => {
  const leave = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
    enableDynamicSizing: false,
    onClose: () => leave('PlayerCollectionCardsModal'),
  });
  const { shown, openCard, goBack } = useCardModalPages();
  return (
    <BottomSheet>
      <SheetPages atOnce shown={shown} goBack={goBack}>
        <PlayerCollectionCards {...route.params} closeModal={closeBottomSheet} openCard={openCard} />
        <CardModalWrapper onGoBack={goBack} />
      </SheetPages>
    </BottomSheet>
  );
};
