import { CardModalWrapper } from '@/features/cards/owned/CardModalWrapper';
import { useCardModalPages } from '@/features/cards/owned/useCardModalPages';
import { useGoBack } from '@/hooks/useGoBack';
import { SheetPages } from '@/kit/sheets/SheetPages';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { PlayerCollectionCards } from './PlayerCollectionCards';

/** A player's cards that count toward a collection, with one tab for owned cards and one for cards on sale. */
export const PlayerCollectionCardsModal = ({ route }: ScreenProps<'PlayerCollectionCardsModal'>) => {
  const closeRoute = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
    enableDynamicSizing: false,
    onClose: () => closeRoute('PlayerCollectionCardsModal'),
  });
  const { shownIndex, openCard, goBack } = useCardModalPages();
  return (
    <BottomSheet>
      <SheetPages withoutDelay shownIndex={shownIndex} goBack={goBack}>
        <PlayerCollectionCards {...route.params} closeModal={closeBottomSheet} openCard={openCard} />
        <CardModalWrapper onGoBack={goBack} />
      </SheetPages>
    </BottomSheet>
  );
};
