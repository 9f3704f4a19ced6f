import { useLeave } from '@/hooks/useLeave';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { CardMainComponent } from './card/CardMainComponent';
import { CardMainComponentAuction } from './sales/CardMainComponentAuction';
import { CardMainComponentInstantBuy } from './sales/CardMainComponentInstantBuy';
import { CardMainComponentOffer } from './sales/CardMainComponentOffer';

type CardParameters = ScreenProps<'Card'>['route']['params'];

const chooseContent = ({ auctionId, cardId, instantBuyId, offerId }: CardParameters) => {
  if (auctionId) return <CardMainComponentAuction />;
  if (cardId) return <CardMainComponent />;
  if (instantBuyId) return <CardMainComponentInstantBuy />;
  return offerId ? <CardMainComponentOffer /> : null;
};

/** One card, or what it is for sale in; nothing without an id. */
export const Card = ({ route }: ScreenProps<'Card'>) => {
  const { BottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    noHandle: true,
    enableDynamicSizing: false,
  });
  const content = chooseContent(route.params ?? {});
  useLeave(!content);
  return content && <BottomSheet>{content}</BottomSheet>;
};
