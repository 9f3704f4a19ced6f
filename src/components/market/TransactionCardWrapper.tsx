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
import { TransactionCard } from './TransactionCard';

/** A running auction or offer; pressed, it opens. */
export const TransactionCardWrapper = ({ transaction }: { transaction: LiveTransaction }) => {
  'use memo';
  const push = useNavigationPush();
  const [currency] = useGlobalCurrencies();
  const formatPrice = useFormatPrice();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const formatKnown = (price: number) => (price > 0 ? formatEth(price) : '-');
  const id = isOffer(transaction)
    ? { offerId: transaction.offer.OfferId }
    : { auctionId: transaction.auction.AuctionId };
  return (
    <TransactionCard
      {...id}
      card={transaction.card}
      player={transaction.player}
      playerAvailability={transaction.player_status}
      endingDate={getEndingDate(transaction)}
      price={formatKnown(getTransactionEthPrice(transaction))}
      bestMarketPrice={formatKnown(transaction.bmp)}
      recentAverage={formatPrice(getTransactionCardAveragePrice(transaction, currency), currency)}
      valuationOrigin={transaction.valuation_origin}
      split={transaction.best_market_price_split?.Split}
      scarcity={transaction.card.Scarcity}
      power={String(transaction.adjustedPowerAfterBuy?.Power ?? 0)}
      averages={getPlayerAverages(transaction)}
      avg5={transaction.avg5}
      minutesPlayed={transaction.l5}
      onPress={() => push('Card', id)}
    />
  );
};
