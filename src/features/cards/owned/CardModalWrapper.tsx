import { CardMainComponent } from '@/features/cards/card/CardMainComponent';
import { CardMainComponentOffer } from '@/features/cards/sales/CardMainComponentOffer';
import { useGoBack } from '@/hooks/useGoBack';
import type { RouteName } from '@/platform/navigation';
import { selectCardModalCardId, selectCardModalOfferId, selectCardModalParentModal } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';

/** The card or offer that was chosen in another sheet, inside that sheet. `onGoBack` leads back to its list. */
export const CardModalWrapper = ({ onGoBack }: { onGoBack: () => void }) => {
  const goBack = useGoBack();
  const cardId = useAppSelector(selectCardModalCardId);
  const offerId = useAppSelector(selectCardModalOfferId);
  const parent = useAppSelector(selectCardModalParentModal);
  const ways = { onGoBack, closeParentModal: () => goBack(parent as RouteName) };
  // Each begins at its top, also when it follows another at once.
  return offerId ? (
    <CardMainComponentOffer key={offerId} offerIdFromProps={offerId} {...ways} />
  ) : (
    <CardMainComponent key={cardId} cardIdFromProps={cardId} {...ways} />
  );
};
