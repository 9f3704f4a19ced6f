import { TransactionTypes } from '@/constants/market';
import type { GalleryTransactionsRecord, TransactionRecord } from '@/records/gallery';
import { asList } from './asList';
import { entriesWith } from './entriesWith';

/** The transactions of an answer, in its order. Instant buys are none. */
export const getTransactionRecords = ({
  auctions,
  rewards,
  offers,
}: GalleryTransactionsRecord): TransactionRecord[] => [
  ...entriesWith(asList(auctions), 'auction').map(({ auction, card, player, eur, gbp, usd }): TransactionRecord => ({
    id: auction.AuctionId,
    kind: TransactionTypes.Auction,
    date: auction.EndingDate ?? '',
    price: { eth: auction.EndingPrice, eur, gbp, usd },
    received: [{ card, player }],
    sent: [],
    isPriceReceived: false,
    isPublicOffer: false,
  })),
  ...entriesWith(asList(rewards), 'card').map(({ TokenId, date, card, player }): TransactionRecord => ({
    id: TokenId,
    kind: TransactionTypes.Reward,
    date,
    received: [{ card, player }],
    sent: [],
    isPriceReceived: false,
    isPublicOffer: false,
  })),
  ...entriesWith(asList(offers), 'offer').map((answer): TransactionRecord => {
    const { offer, total_received_value: received, total_sent_value: sent } = answer;
    const isPriceReceived = received > 0;
    const fiat = isPriceReceived ? answer.received_amount_fiat : answer.sent_amount_fiat;
    return {
      id: offer.OfferId,
      kind: TransactionTypes.Offer,
      date: offer.AcceptationDate ?? '',
      price: { eur: 0, gbp: 0, usd: 0, ...fiat, eth: isPriceReceived ? received : sent },
      received: entriesWith(answer.players_received, 'card'),
      sent: entriesWith(answer.players_sent, 'card'),
      isPriceReceived,
      isPublicOffer: offer.PublicOffer,
      sender: answer.manager_sending,
      receiver: answer.manager_receiving,
      takerId: offer.Taker,
    };
  }),
];

/** What a transaction was for the manager of that address. */
export const getTransactionType = (transaction: TransactionRecord, address: string): TransactionTypes => {
  const { kind, received, sent, isPublicOffer, takerId } = transaction;
  if (kind !== TransactionTypes.Offer) return kind;
  const [gets, gives] = [received.length, sent.length];
  if (gets > 1 || gives > 1 || (gets && gives)) return TransactionTypes.Trade;
  const isTaker = takerId === address;
  if (isPublicOffer) return isTaker ? TransactionTypes.Purchase : TransactionTypes.Sale;
  // Whoever made the offer received a card: he has bought it.
  return isTaker === gets > 0 ? TransactionTypes.Sale : TransactionTypes.Purchase;
};

/** The newest first, and at the end what has no date. Those of one instant keep their order. */
export const byDate = (transactions: readonly TransactionRecord[]): TransactionRecord[] => {
  const timeOf = ({ date }: TransactionRecord) => Date.parse(date) || -Infinity;
  const keyed = transactions.map((transaction) => ({ transaction, time: timeOf(transaction) }));
  return keyed.sort((a, b) => (a.time === b.time ? 0 : b.time - a.time)).map(({ transaction }) => transaction);
};

/** Who gave what: seen by the manager of that address and nickname. */
export const getTransactionSides = (transaction: TransactionRecord, address: string, nickname: string) => {
  const { kind, received, sent, sender, receiver, isPriceReceived } = transaction;
  const type = getTransactionType(transaction, address);
  const cards = received.length ? received : sent;
  if (type === TransactionTypes.Trade) {
    const isReceiver = receiver?.VexaloAddress === address;
    return {
      ...(isReceiver ? { gives: received, gets: sent } : { gives: sent, gets: received }),
      partner: (isReceiver ? sender : receiver)?.Nickname,
      payer: isReceiver === isPriceReceived ? 'manager' : 'partner',
    } as const;
  }
  const isSale = type === TransactionTypes.Sale;
  const partner = sender?.Nickname === nickname ? receiver : sender;
  return {
    gives: isSale ? cards : [],
    gets: isSale ? [] : cards,
    partner: kind === TransactionTypes.Offer ? partner?.Nickname : 'Vexalo',
    payer: isSale ? 'partner' : 'manager',
  } as const;
};
