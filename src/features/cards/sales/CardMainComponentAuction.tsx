import { CardModalFallback } from '@/features/cards/frame/CardModalFallback';
import { CardModalFrame } from '@/features/cards/frame/CardModalFrame';
import { useCardRoute } from '@/features/cards/useCardRoute';
import { useFreshAuction } from '@/hooks/useFreshAuction';
import { useGetAuctionDetailsQuery } from '@/store/cards/marketPageApi';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { CardModalBodyAuction } from './CardModalBodyAuction';

export const CardMainComponentAuction = () => {
  const { auctionId = '', closeModal } = useCardRoute();
  // What is held from a minute ago shows at once, but others may have bid since.
  const request = useGetAuctionDetailsQuery({ auctionId }, { refetchOnMountOrArgChange: true });
  const { EndingAt, EndingDate } = request.data?.auction ?? {};
  useFreshAuction(request.refetch, EndingAt, !!EndingDate);
  const entry = request.data?.card;
  const playerId = entry?.player?.PlayerId ?? '';
  // Brings the prices too.
  const priceRequest = useGetPlayerInfoQuery({ playerId }, { skip: !playerId });
  const knownPlayer = useAppSelector((state) => selectPlayerById(state, playerId));
  if (!request.data || !entry?.card) return <CardModalFallback request={request} closeModal={closeModal} />;
  return (
    <CardModalFrame
      card={entry.card}
      cardPower={getCardPowerFromAdjustedPowerAfterBuy(request.data.adjustedPowerAfterBuy)}
      // Until his information is there, the answer tells the most of him.
      player={knownPlayer?.Sport ? knownPlayer : entry.player}
      teamLogo={entry.team?.PictureUrl}
      priceRequest={priceRequest}
      closeModal={closeModal}
    >
      <CardModalBodyAuction auction={request.data} />
    </CardModalFrame>
  );
};
