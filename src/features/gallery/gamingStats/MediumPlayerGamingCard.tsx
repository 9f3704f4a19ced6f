import { CardStatuses } from '@/constants/cards';
import { MediumCardLayout } from '@/features/gallery/cards/MediumCardLayout';
import { PlayerCardRecentPrices } from '@/features/gallery/cards/PlayerCardRecentPrices';
import { useGetMarketPrice, useGetTradingAverage } from '@/hooks/useCardPrices';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { CardRewardPlayerData } from './CardRewardPlayerData';
import { CardRewardRankValue } from './CardRewardRankValue';

/** A card that the manager has won, with the result of the lineup that won it. */
export const MediumPlayerGamingCard = ({ reward }: { reward: GamingRewardCardRecord }) => {
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const getMarketPrice = useGetMarketPrice();
  const getTradingAverage = useGetTradingAverage();
  const { card } = reward;
  const salePrice =
    card.LastStatus === CardStatuses.Sold && card.LastPrice ? formatEthPrice(card.LastPrice) : undefined;
  return (
    <MediumCardLayout
      card={card}
      playerName={reward.player_name ?? ''}
      additionalTitle={salePrice ? 'Reward 🏆' : 'Reward \n 🏆'}
      additionalValue={salePrice}
      id={<CardRewardPlayerData reward={reward} />}
    >
      <CardRewardRankValue reward={reward} />
      <PlayerCardRecentPrices
        average={getTradingAverage(reward)}
        floorPrice={getMarketPrice({
          Price: reward.floor_price,
          PriceEur: reward.floor_price_eur,
          PriceGbp: reward.floor_price_gbp,
          PriceUsd: reward.floor_price_usd,
        })}
      />
    </MediumCardLayout>
  );
};
