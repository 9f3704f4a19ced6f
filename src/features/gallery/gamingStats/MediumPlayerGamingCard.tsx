import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { CardStatuses } from '@/constants/cards';
import { AdditionalData } from '@/features/gallery/cards/AdditionalData';
import {
  MEDIUM_PLAYER_CARD_HEIGHT,
  MEDIUM_PLAYER_CARD_PADDING,
  MEDIUM_PLAYER_CARD_PICTURE_WIDTH,
} from '@/features/gallery/cards/cardSizes';
import { PlayerCardRecentPrices } from '@/features/gallery/cards/PlayerCardRecentPrices';
import { useGetMarketPrice, useGetTradingAverage } from '@/hooks/useCardPrices';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { CardRewardPlayerData } from './CardRewardPlayerData';
import { CardRewardRankValue } from './CardRewardRankValue';

/** A card that the manager has won, and the lineup that won it. */
export const MediumPlayerGamingCard = ({ reward }: { reward: GamingRewardCardRecord }) => {
  'use memo';
  const push = useNavigationPush();
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const getMarketPrice = useGetMarketPrice();
  const getTradingAverage = useGetTradingAverage();
  const { card } = reward;
  const soldFor = card.LastStatus === CardStatuses.Sold && card.LastPrice ? formatEthPrice(card.LastPrice) : undefined;
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={reward.player_name}
      onPress={() => push('Card', { cardId: card.TokenId })}
      style={styles.card}
    >
      <View style={styles.left}>
        <CardImage uri={card.PictureUrl} width={MEDIUM_PLAYER_CARD_PICTURE_WIDTH} />
        <AdditionalData title={'Reward \n 🏆'} value={soldFor} />
      </View>
      <View style={styles.right}>
        <CardRewardPlayerData reward={reward} />
        <CardRewardRankValue reward={reward} />
        <PlayerCardRecentPrices
          average={getTradingAverage(reward)}
          bestMarketPrice={getMarketPrice({
            Price: reward.floor_price,
            PriceEur: reward.floor_price_eur,
            PriceGbp: reward.floor_price_gbp,
            PriceUsd: reward.floor_price_usd,
          })}
        />
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    height: MEDIUM_PLAYER_CARD_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: MEDIUM_PLAYER_CARD_PADDING,
  },
  left: { justifyContent: 'space-between', width: MEDIUM_PLAYER_CARD_PICTURE_WIDTH },
  right: { flex: 1, justifyContent: 'space-between' },
});
