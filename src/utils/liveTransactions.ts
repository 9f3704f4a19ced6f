import { Currencies } from '@/constants/currencies';
import type { AuctionRecord, OfferRecord } from '@/records/market';
import { valueOrZero } from './playerAverages';

// A live transaction is an auction or an offer in which a card is for sale. Prices are in ETH unless a currency is
// given.

export type LiveTransaction = AuctionRecord | OfferRecord;

export const isOffer = (transaction: LiveTransaction): transaction is OfferRecord => 'offer' in transaction;

export const getAuctionPrice = ({ auction }: AuctionRecord) => auction.CurrentPrice;
export const getOfferPrice = ({ offer }: OfferRecord) =>
  offer.SendAmountInWei > 0 ? offer.SendAmountInWei : offer.ReceiveAmountInWei;
export const getTransactionEthPrice = (transaction: LiveTransaction) =>
  isOffer(transaction) ? getOfferPrice(transaction) : getAuctionPrice(transaction);

export const getEndingDate = (transaction: LiveTransaction) =>
  (isOffer(transaction) ? transaction.offer : transaction.auction).EndingAt;

/** Returns the player's average scores in the format that `PlayerScoreAverages` expects. Missing values become 0. */
export const getPlayerAverages = ({ avg5, avg20, avg40, l5, l20, l40 }: LiveTransaction) => ({
  average5: valueOrZero(avg5),
  average20: valueOrZero(avg20),
  average40: valueOrZero(avg40),
  gamesPlayedLast5: valueOrZero(l5),
  gamesPlayedLast20: valueOrZero(l20),
  gamesPlayedLast40: valueOrZero(l40),
});

/** Returns the recent average price of cards like this one, or -1 if it's missing. */
export const getTransactionCardAveragePrice = (transaction: LiveTransaction, currency: Currencies): number =>
  currency === Currencies.eth ? transaction.r30 : (transaction[currency] ?? -1);
