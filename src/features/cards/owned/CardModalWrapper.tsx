import { CardMainComponent } from '@/features/cards/card/CardMainComponent';
import { CardMainComponentOffer } from '@/features/cards/sales/CardMainComponentOffer';
import { useGoBack } from '@/hooks/useGoBack';
import type { RouteName } from '@/platform/navigation';
import { selectCardModalCardId, selectCardModalOfferId, selectCardModalParentModal } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';

/** Shows the selected card or offer in the bottom sheet that lists it. `onGoBack` returns to the list. */
export const CardModalWrapper = ({ onGoBack }: { onGoBack: () => void }) => {
  const goBack = useGoBack();
  const cardId = useAppSelector(selectCardModalCardId);
  const offerId = useAppSelector(selectCardModalOfferId);
  const parentModal = useAppSelector(selectCardModalParentModal);
  const callbacks = { onGoBack, closeParentModal: () => goBack(parentModal as RouteName) };
  // The keys reset the scroll position when another card or offer is shown.
  return offerId ? (
    <CardMainComponentOffer key={offerId} offerIdFromProps={offerId} {...callbacks} />
  ) : (
    <CardMainComponent key={cardId} cardIdFromProps={cardId} {...callbacks} />
  );
};
