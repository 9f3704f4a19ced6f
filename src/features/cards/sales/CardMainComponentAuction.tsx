import { CardModalFallback } from '@/features/cards/frame/CardModalFallback';
import { CardModalFrame } from '@/features/cards/frame/CardModalFrame';
import { useCardRoute } from '@/features/cards/useCardRoute';
import { useAuctionAutoRefresh } from '@/hooks/useAuctionAutoRefresh';
import { useGetAuctionDetailsQuery } from '@/store/cards/marketPageApi';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { CardModalBodyAuction } from './CardModalBodyAuction';

export const CardMainComponentAuction = () => {
  const { auctionId = '', closeModal } = useCardRoute();
  // Shows cached data immediately, but refetches it because there may be new bids.
  const auctionRequest = useGetAuctionDetailsQuery({ auctionId }, { refetchOnMountOrArgChange: true });
  const { EndingAt, EndingDate } = auctionRequest.data?.auction ?? {};
  useAuctionAutoRefresh(auctionRequest.refetch, EndingAt, !!EndingDate);
  const auctionedCard = auctionRequest.data?.card;
  const playerId = auctionedCard?.player?.PlayerId ?? '';
  // The response with the player's info also contains their prices.
  const priceRequest = useGetPlayerInfoQuery({ playerId }, { skip: !playerId });
  const storedPlayer = useAppSelector((state) => selectPlayerById(state, playerId));
  if (!auctionRequest.data || !auctionedCard?.card)
    return <CardModalFallback request={auctionRequest} closeModal={closeModal} />;
  return (
    <CardModalFrame
      card={auctionedCard.card}
      cardPower={getCardPowerFromAdjustedPowerAfterBuy(auctionRequest.data.adjustedPowerAfterBuy)}
      // The stored player may be incomplete until their info has loaded.
      player={storedPlayer?.Sport ? storedPlayer : auctionedCard.player}
      teamLogo={auctionedCard.team?.PictureUrl}
      priceRequest={priceRequest}
      closeModal={closeModal}
    >
      <CardModalBodyAuction auction={auctionRequest.data} />
    </CardModalFrame>
  );
};
