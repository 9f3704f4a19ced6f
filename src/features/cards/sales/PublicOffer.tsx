import type { EmbeddedCardProps } from '@/features/cards/card/CardMainComponent';
import { CardModalFrame } from '@/features/cards/frame/CardModalFrame';
import { useCardRoute } from '@/features/cards/useCardRoute';
import type { OfferDetailsRecord } from '@/records/cards';
import { useGetCardInfoQuery } from '@/store/cards/cardsApi';
import { selectCardInfo } from '@/store/cards/selectors';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { PublicOfferBody } from './PublicOfferBody';

interface PublicOfferProps extends EmbeddedCardProps {
  data: OfferDetailsRecord;
}

/** A card that its owner offers to all managers at a fixed price. */
export const PublicOffer = ({ data, closeParentModal, onGoBack }: PublicOfferProps) => {
  const route = useCardRoute();
  const [offeredCard] = data.players_sent ?? [];
  const cardId = offeredCard?.card.TokenId ?? '';
  const playerId = offeredCard?.player?.PlayerId ?? '';
  const vexaloSlug = useAppSelector(selectVexaloSlug);
  const { refetch } = useGetCardInfoQuery({ cardId, vexaloSlug }, { skip: !cardId });
  // The response with the player's info also contains their prices.
  const priceRequest = useGetPlayerInfoQuery({ playerId }, { skip: !playerId });
  const storedPlayer = useAppSelector((state) => selectPlayerById(state, playerId));
  const cardInfo = useAppSelector((state) => selectCardInfo(state, cardId));
  if (!offeredCard) return null;
  return (
    <CardModalFrame
      card={offeredCard.card}
      cardPower={getCardPowerFromAdjustedPowerAfterBuy(offeredCard.adjustedPowerAfterBuy)}
      // The stored player may be incomplete until their info has loaded.
      player={storedPlayer?.Sport ? storedPlayer : offeredCard.player}
      teamLogo={offeredCard.team?.PictureUrl}
      priceRequest={priceRequest}
      closeModal={closeParentModal ?? route.closeModal}
      onGoBack={onGoBack}
    >
      <PublicOfferBody data={data} cardInfo={cardInfo?.info} onRetry={() => void refetch()} />
    </CardModalFrame>
  );
};
