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
  const instantBuyRequest = useGetInstantBuyInfoQuery({ instantBuyId });
  const playerId = instantBuyRequest.data?.player?.playerId ?? '';
  // The response for the instant buy adds the player to the store, but without their sport.
  const player = useAppSelector((state) => selectPlayerById(state, playerId));
  // If the user comes from the player's page, the prices are already loaded.
  const hasPrices = useAppSelector((state) => !!selectPlayerPricesById(state, playerId));
  const priceRequest = useGetPlayerPricesQuery({ playerId }, { skip: !playerId || hasPrices });
  if (!instantBuyRequest.data?.card) return <CardModalFallback request={instantBuyRequest} closeModal={closeModal} />;
  const { card, team, adjustedPowerAfterBuy } = instantBuyRequest.data;
  return (
    <CardModalFrame
      card={card}
      cardPower={adjustedPowerAfterBuy ?? {}}
      player={player}
      teamLogo={team?.pictureUrl}
      priceRequest={priceRequest}
      closeModal={closeModal}
    >
      <CardModalBodyInstantBuy instantBuyInfo={instantBuyRequest.data} />
    </CardModalFrame>
  );
};
