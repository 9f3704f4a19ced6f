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

/** A card that its owner sells to whoever pays his price. */
export const PublicOffer = ({ data, closeParentModal, onGoBack }: PublicOfferProps) => {
  const route = useCardRoute();
  const [entry] = data.players_sent ?? [];
  const cardId = entry?.card.TokenId ?? '';
  const playerId = entry?.player?.PlayerId ?? '';
  const vexaloSlug = useAppSelector(selectVexaloSlug);
  const { refetch } = useGetCardInfoQuery({ cardId, vexaloSlug }, { skip: !cardId });
  // Brings the prices too.
  const priceRequest = useGetPlayerInfoQuery({ playerId }, { skip: !playerId });
  const knownPlayer = useAppSelector((state) => selectPlayerById(state, playerId));
  const cardInfo = useAppSelector((state) => selectCardInfo(state, cardId));
  if (!entry) return null;
  return (
    <CardModalFrame
      card={entry.card}
      cardPower={getCardPowerFromAdjustedPowerAfterBuy(entry.adjustedPowerAfterBuy)}
      // Until his information is there, the answer tells the most of him.
      player={knownPlayer?.Sport ? knownPlayer : entry.player}
      teamLogo={entry.team?.PictureUrl}
      priceRequest={priceRequest}
      closeModal={closeParentModal ?? route.closeModal}
      onGoBack={onGoBack}
    >
      <PublicOfferBody data={data} cardInfo={cardInfo?.info} onRetry={() => void refetch()} />
    </CardModalFrame>
  );
};
