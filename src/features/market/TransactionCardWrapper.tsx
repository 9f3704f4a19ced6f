import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import {
  getEndingDate,
  getPlayerAverages,
  getTransactionCardAveragePrice,
  getTransactionEthPrice,
  isOffer,
  type LiveTransaction,
} from '@/utils/liveTransactions';
import { valueOrZero } from '@/utils/playerAverages';
import { TransactionCard } from './TransactionCard';

/** A live auction or offer. Tapping it opens its card. */
export const TransactionCardWrapper = ({ transaction }: { transaction: LiveTransaction }) => {
  const push = useNavigationPush();
  const [currency] = useGlobalCurrencies();
  const formatPrice = useFormatPrice();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const formatPriceOrDash = (price: number) => (price > 0 ? formatEth(price) : '-');
  const auctionId = isOffer(transaction) ? '' : transaction.auction.AuctionId;
  const openCard = () => push('Card', isOffer(transaction) ? { offerId: transaction.offer.OfferId } : { auctionId });
  return (
    <TransactionCard
      auctionId={auctionId}
      card={transaction.card}
      player={transaction.player}
      playerAvailability={transaction.player_status}
      endingDate={getEndingDate(transaction)}
      price={formatPriceOrDash(getTransactionEthPrice(transaction))}
      floorPrice={formatPriceOrDash(transaction.bmp)}
      recentAverage={formatPrice(getTransactionCardAveragePrice(transaction, currency), currency)}
      valuationOrigin={transaction.valuation_origin}
      split={transaction.best_market_price_split?.Split}
      scarcity={transaction.card.Scarcity}
      power={String(transaction.adjustedPowerAfterBuy?.Power ?? 0)}
      averages={getPlayerAverages(transaction)}
      avg5={valueOrZero(transaction.avg5)}
      minutesPlayed={valueOrZero(transaction.l5)}
      onPress={openCard}
    />
  );
};
