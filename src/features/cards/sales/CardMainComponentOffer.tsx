import type { EmbeddedCardProps } from '@/features/cards/card/CardMainComponent';
import { CardModalFallback } from '@/features/cards/frame/CardModalFallback';
import { useCardRoute } from '@/features/cards/useCardRoute';
import { useGetOfferDetailsQuery } from '@/store/cards/marketPageApi';
import { PrivateOffer } from './PrivateOffer';
import { PublicOffer } from './PublicOffer';

interface CardMainComponentOfferProps extends EmbeddedCardProps {
  offerIdFromProps?: string | null;
}

export const CardMainComponentOffer = ({ offerIdFromProps, ...callbacks }: CardMainComponentOfferProps) => {
  const route = useCardRoute();
  const offerId = offerIdFromProps ?? route.offerId ?? '';
  const request = useGetOfferDetailsQuery({ offerId }, { skip: !offerId });
  const closeModal = callbacks.onGoBack ?? callbacks.closeParentModal ?? route.closeModal;
  const { data } = request;
  const isPublic = data?.offer.PublicOffer;
  if (!data || (isPublic && !data.players_sent?.length))
    return <CardModalFallback request={request} closeModal={closeModal} canGoBack={!!callbacks.onGoBack} />;
  return isPublic ? <PublicOffer data={data} {...callbacks} /> : <PrivateOffer offer={data} closeModal={closeModal} />;
};
