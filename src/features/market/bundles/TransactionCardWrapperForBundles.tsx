import { Currencies } from '@/constants/currencies';
import { TransactionCard } from '@/features/market/TransactionCard';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import type { BundleCardRecord } from '@/records/market';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { valueOrZero } from '@/utils/playerAverages';

interface TransactionCardWrapperForBundlesProps {
  auctionId: string;
  endingDate: string;
  bundleCard: BundleCardRecord;
}

/** A card in a bundle, without a price of its own. Tapping it opens the player's page. */
export const TransactionCardWrapperForBundles = ({
  auctionId,
  endingDate,
  bundleCard,
}: TransactionCardWrapperForBundlesProps) => {
  const push = useNavigationPush();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const { card, player } = bundleCard;
  const formatCardPrice = (eth: number, fiat: BundleCardRecord['market_price_fiat']) =>
    formatPrice(currency === Currencies.eth ? eth : fiat?.[currency], currency);
  return (
    <TransactionCard
      auctionId={auctionId}
      card={card}
      player={player}
      playerAvailability={bundleCard.player_status}
      endingDate={endingDate}
      price="-"
      floorPrice={formatCardPrice(bundleCard.market_price, bundleCard.market_price_fiat)}
      recentAverage={formatCardPrice(bundleCard.rolling_average_30, bundleCard.rolling_average_30_fiat)}
      valuationOrigin={bundleCard.valuation_origin}
      split={bundleCard.best_market_price_split?.Split}
      scarcity={card.Scarcity}
      power={String(bundleCard.AdjustedPowerAfterBuy?.Power ?? card.Power)}
      averages={{
        average5: valueOrZero(bundleCard.vx_5_average_5),
        average20: valueOrZero(bundleCard.vx_5_average_20),
        average40: valueOrZero(bundleCard.vx_5_average_40),
        gamesPlayedLast5: valueOrZero(bundleCard.l5),
        gamesPlayedLast20: valueOrZero(bundleCard.l20),
        gamesPlayedLast40: valueOrZero(bundleCard.l40),
      }}
      avg5={valueOrZero(bundleCard.vx_5_average_5 ?? 0)}
      minutesPlayed={valueOrZero(bundleCard.l5 ?? 0)}
      onPress={() => push('SelectedPlayer', { id: player.PlayerId })}
    />
  );
};
