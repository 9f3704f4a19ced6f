import { TransactionTypes } from '@/constants/market';
import type { GalleryTransactionsRecord, TransactionRecord } from '@/records/gallery';
import { toArray } from './toArray';
import { withFields } from './withFields';

/** Converts the auctions, rewards and offers of a response to a common format. Leaves out instant buys. */
export const getTransactionRecords = ({
  auctions,
  rewards,
  offers,
}: GalleryTransactionsRecord): TransactionRecord[] => [
  ...withFields(toArray(auctions), 'auction').map(({ auction, card, player, eur, gbp, usd }): TransactionRecord => ({
    id: auction.AuctionId,
    kind: TransactionTypes.Auction,
    date: auction.EndingDate ?? '',
    price: { eth: auction.EndingPrice, eur, gbp, usd },
    received: [{ card, player }],
    sent: [],
    isPriceReceived: false,
    isPublicOffer: false,
  })),
  ...withFields(toArray(rewards), 'card').map(({ TokenId, date, card, player }): TransactionRecord => ({
    id: TokenId,
    kind: TransactionTypes.Reward,
    date,
    received: [{ card, player }],
    sent: [],
    isPriceReceived: false,
    isPublicOffer: false,
  })),
  ...withFields(toArray(offers), 'offer').map((offerDetails): TransactionRecord => {
    const { offer, total_received_value: received, total_sent_value: sent } = offerDetails;
    const isPriceReceived = received > 0;
    const fiat = isPriceReceived ? offerDetails.received_amount_fiat : offerDetails.sent_amount_fiat;
    return {
      id: offer.OfferId,
      kind: TransactionTypes.Offer,
      date: offer.AcceptationDate ?? '',
      price: { eur: 0, gbp: 0, usd: 0, ...fiat, eth: isPriceReceived ? received : sent },
      received: withFields(offerDetails.players_received, 'card'),
      sent: withFields(offerDetails.players_sent, 'card'),
      isPriceReceived,
      isPublicOffer: offer.PublicOffer,
      sender: offerDetails.manager_sending,
      receiver: offerDetails.manager_receiving,
      takerId: offer.Taker,
    };
  }),
];

/**
 * Returns whether a transaction was a trade, a sale, a purchase, an auction or a reward for the manager with this
 * address.
 */
export const getTransactionType = (transaction: TransactionRecord, address: string): TransactionTypes => {
  const { kind, received, sent, isPublicOffer, takerId } = transaction;
  if (kind !== TransactionTypes.Offer) return kind;
  const [receivedCount, sentCount] = [received.length, sent.length];
  if (receivedCount > 1 || sentCount > 1 || (receivedCount && sentCount)) return TransactionTypes.Trade;
  const isTaker = takerId === address;
  if (isPublicOffer) return isTaker ? TransactionTypes.Purchase : TransactionTypes.Sale;
  // If the manager who made the offer received a card, they bought it from the manager who accepted.
  return isTaker === receivedCount > 0 ? TransactionTypes.Sale : TransactionTypes.Purchase;
};

/**
 * Sorts transactions by date, newest first. Transactions without a date come last, and transactions with the same date
 * keep their order.
 */
export const sortTransactionsByDate = (transactions: readonly TransactionRecord[]): TransactionRecord[] => {
  const getTime = ({ date }: TransactionRecord) => Date.parse(date) || -Infinity;
  const timedTransactions = transactions.map((transaction) => ({ transaction, time: getTime(transaction) }));
  return timedTransactions
    .sort((a, b) => (a.time === b.time ? 0 : b.time - a.time))
    .map(({ transaction }) => transaction);
};

/**
 * Returns the cards that the manager with this address and nickname sends and receives in a transaction, the nickname
 * of their partner, and who pays.
 */
export const getTransactionSides = (transaction: TransactionRecord, address: string, nickname: string) => {
  const { kind, received, sent, sender, receiver, isPriceReceived } = transaction;
  const type = getTransactionType(transaction, address);
  const cards = received.length ? received : sent;
  if (type === TransactionTypes.Trade) {
    const isReceiver = receiver?.VexaloAddress === address;
    return {
      ...(isReceiver ? { sentCards: received, receivedCards: sent } : { sentCards: sent, receivedCards: received }),
      partner: (isReceiver ? sender : receiver)?.Nickname,
      payer: isReceiver === isPriceReceived ? 'manager' : 'partner',
    } as const;
  }
  const isSale = type === TransactionTypes.Sale;
  const partner = sender?.Nickname === nickname ? receiver : sender;
  return {
    sentCards: isSale ? cards : [],
    receivedCards: isSale ? [] : cards,
    partner: kind === TransactionTypes.Offer ? partner?.Nickname : 'Vexalo',
    payer: isSale ? 'partner' : 'manager',
  } as const;
};
