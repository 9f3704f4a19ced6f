import { CardModalFallback } from '@/features/cards/frame/CardModalFallback';
import { CardModalFrame } from '@/features/cards/frame/CardModalFrame';
import { useCardRoute } from '@/features/cards/useCardRoute';
import { useGetCardInfoQuery } from '@/store/cards/cardsApi';
import { selectCardInfo } from '@/store/cards/selectors';
import { useGetPlayerPricesQuery } from '@/store/players/playersApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { CardModalBody } from './CardModalBody';

/** Props for a card or offer that is shown inside another route's bottom sheet. */
export interface EmbeddedCardProps {
  closeParentModal?: () => void;
  onGoBack?: () => void;
}
interface CardMainComponentProps extends EmbeddedCardProps {
  cardIdFromProps?: string;
}

export const CardMainComponent = ({ cardIdFromProps, closeParentModal, onGoBack }: CardMainComponentProps) => {
  const route = useCardRoute();
  const cardId = cardIdFromProps ?? route.cardId ?? '';
  const closeModal = closeParentModal ?? route.closeModal;
  const vexaloSlug = useAppSelector(selectVexaloSlug);
  const cardInfo = useAppSelector((state) => selectCardInfo(state, cardId));
  const cardRequest = useGetCardInfoQuery({ cardId, vexaloSlug }, { skip: !cardId });
  const playerId = cardInfo?.info.player?.PlayerId ?? '';
  const priceRequest = useGetPlayerPricesQuery({ playerId }, { skip: !playerId });
  if (!cardId) return null;
  if (!cardInfo)
    return <CardModalFallback request={cardRequest} closeModal={onGoBack ?? closeModal} canGoBack={!!onGoBack} />;
  const { card, player, team, powerBreakdown } = cardInfo.info;
  return (
    <CardModalFrame
      card={card}
      cardPower={getCardPowerFromAdjustedPowerAfterBuy(powerBreakdown)}
      player={player}
      teamLogo={team?.PictureUrl}
      priceRequest={priceRequest}
      closeModal={closeModal}
      onGoBack={onGoBack}
    >
      <CardModalBody cardId={cardId} cardInfo={cardInfo} />
    </CardModalFrame>
  );
};
