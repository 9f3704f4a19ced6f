import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import type {
  AuctionWonRecord,
  GalleryTransactionsRecord,
  OfferConcludedRecord,
  RewardCardDetailsRecord,
  RewardReceivedRecord,
} from '@/records/gallery';
import { lotOf, type Card, worthOn } from '../world/cards';
import { dealOf } from '../world/deals';
import type { Move } from '../world/ledger';
import { floorOf, valuationOf } from '../world/prices';
import type { Listing } from '../world/sales';
import { cardRecord } from './card';
import { isoTime } from './date';
import { dealerRecord } from './manager';
import { playerRecord } from './player';
import { amounts, averagePrice, marketPrice, pastValuation } from './price';

const cardAndPlayer = (card: Card, now: number) => ({
  card: cardRecord(card, now),
  player: playerRecord(card.player, now),
});

const auctionWon = ({ id, end, price = 0, cards: [card] }: Listing, now: number): AuctionWonRecord => {
  const { eth, ...fiat } = amounts(price);
  return {
    auction: { AuctionId: id, EndingDate: isoTime(end), EndingPrice: eth },
    ...cardAndPlayer(card, now),
    ...fiat,
  };
};

const rewardReceived = ({ card, date, to }: Move, now: number): RewardReceivedRecord => ({
  TokenId: card.id,
  date: isoTime(date),
  valuation_history: { Valuation: amounts(worthOn(card, date)).eth },
  UserTo: to.vexaloId,
  ...cardAndPlayer(card, now),
});

export const rewardDetails = ({ card, date }: Move, now: number): RewardCardDetailsRecord => {
  const lot = lotOf(card, now);
  return {
    card: cardRecord(card, now),
    valueThen: { Date: isoTime(date), ...pastValuation(valuationOf(lotOf(card, date), date).eth) },
    average: averagePrice(valuationOf(lot, now).eth),
    floor: marketPrice(floorOf(lot, now)),
  };
};

const offerConcluded = (deal: Listing, now: number): OfferConcludedRecord => {
  const { id, end, price = 0, cards, inReturn = [], seller, buyer, isDirect } = deal;
  const { eth, ...received_amount_fiat } = amounts(price);
  return {
    offer: {
      OfferId: id,
      PublicOffer: !isDirect,
      AcceptationDate: isoTime(end),
      Taker: buyer?.address,
      Sender: seller?.address,
      Receiver: buyer?.address,
    },
    manager_sending: seller && dealerRecord(seller),
    manager_receiving: buyer && dealerRecord(buyer),
    players_sent: cards.map((card) => cardAndPlayer(card, now)),
    players_received: inReturn.map((card) => cardAndPlayer(card, now)),
    total_received_value: eth,
    total_sent_value: 0,
    received_amount_fiat,
    sent_amount_fiat: { eur: 0, gbp: 0, usd: 0 },
  };
};

/** How the app calls what the ledger knows; a pack is no transaction. */
export const TRANSACTION_KINDS: Partial<Record<Kind, keyof GalleryTransactionsRecord>> = {
  [Kind.Auction]: 'auctions',
  [Kind.BundledAuction]: 'auctions',
  [Kind.Reward]: 'rewards',
  [Kind.InstantBuy]: 'instantBuys',
  [Kind.SingleSaleOffer]: 'offers',
  [Kind.DirectOffer]: 'offers',
  [Kind.Trade]: 'offers',
};

export const transactions = (moves: Move[], now: number): Required<GalleryTransactionsRecord> => {
  const of = (kind: keyof GalleryTransactionsRecord) => moves.filter((move) => TRANSACTION_KINDS[move.kind] === kind);
  const dealsOf = (kind: keyof GalleryTransactionsRecord) => of(kind).flatMap((move) => dealOf(move, now) ?? []);
  return {
    auctions: dealsOf('auctions').map((deal) => auctionWon(deal, now)),
    rewards: of('rewards').map((move) => rewardReceived(move, now)),
    offers: dealsOf('offers').map((deal) => offerConcluded(deal, now)),
    instantBuys: dealsOf('instantBuys').map(({ id, cards: [card] }) => ({
      instantBuyId: id,
      ...cardAndPlayer(card, now),
    })),
  };
};
