import { useCloseWhen } from '@/hooks/useCloseWhen';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { CardMainComponent } from './card/CardMainComponent';
import { CardMainComponentAuction } from './sales/CardMainComponentAuction';
import { CardMainComponentInstantBuy } from './sales/CardMainComponentInstantBuy';
import { CardMainComponentOffer } from './sales/CardMainComponentOffer';

type CardRouteParams = ScreenProps<'Card'>['route']['params'];

const renderContent = ({ auctionId, cardId, instantBuyId, offerId }: CardRouteParams) => {
  if (auctionId) return <CardMainComponentAuction />;
  if (cardId) return <CardMainComponent />;
  if (instantBuyId) return <CardMainComponentInstantBuy />;
  return offerId ? <CardMainComponentOffer /> : null;
};

/** Shows a card, auction, instant buy or offer, depending on which id the route has. Closes if it has none. */
export const Card = ({ route }: ScreenProps<'Card'>) => {
  const { BottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    noHandle: true,
    enableDynamicSizing: false,
  });
  const content = renderContent(route.params ?? {});
  useCloseWhen(!content);
  return content && <BottomSheet>{content}</BottomSheet>;
};
