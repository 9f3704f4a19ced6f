import { CardModalFallback } from '@/features/cards/frame/CardModalFallback';
import { CardModalFrame } from '@/features/cards/frame/CardModalFrame';
import { useCardRoute } from '@/features/cards/useCardRoute';
import { useGetInstantBuyInfoQuery } from '@/store/cards/marketPageApi';
import { useGetPlayerPricesQuery } from '@/store/players/playersApi';
import { selectPlayerById, selectPlayerPricesById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { CardModalBodyInstantBuy } from './CardModalBodyInstantBuy';

export const CardMainComponentInstantBuy = () => {
  const { instantBuyId = '', closeModal } = useCardRoute();
  const request = useGetInstantBuyInfoQuery({ instantBuyId });
  const playerId = request.data?.player?.playerId ?? '';
  // The answer itself puts him there, without his sport.
  const player = useAppSelector((state) => selectPlayerById(state, playerId));
  // Whoever comes from his page has them already.
  const hasPrices = useAppSelector((state) => !!selectPlayerPricesById(state, playerId));
  const priceRequest = useGetPlayerPricesQuery({ playerId }, { skip: !playerId || hasPrices });
  if (!request.data?.card) return <CardModalFallback request={request} closeModal={closeModal} />;
  const { card, team, adjustedPowerAfterBuy } = request.data;
  return (
    <CardModalFrame
      card={card}
      cardPower={adjustedPowerAfterBuy ?? {}}
      player={player}
      teamLogo={team?.pictureUrl}
      priceRequest={priceRequest}
      closeModal={closeModal}
    >
      <CardModalBodyInstantBuy instantBuyInfo={request.data} />
    </CardModalFrame>
  );
};
