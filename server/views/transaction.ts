import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import type {
  WonAuctionRecord,
  GalleryTransactionsRecord,
  AcceptedOfferRecord,
  RewardCardDetailsRecord,
  ReceivedRewardRecord,
} from '@/records/gallery';
import { toPriceGroup, getCardValue, type Card } from '../world/cards';
import type { CardMove } from '../world/ledger';
import { getPastListing } from '../world/pastListings';
import { getFloorPrice, getValuation } from '../world/prices';
import type { Listing } from '../world/sales';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toTrader } from './manager';
import { toPlayerRecord } from './player';
import { toCurrencyValues, toAveragePrice, marketPrice, toPastValuation } from './price';

const toCardAndPlayer = (card: Card, now: number) => ({
  card: toCardRecord(card, now),
  player: toPlayerRecord(card.player, now),
});

const auctionWon = ({ id, end, price = 0, cards: [card] }: Listing, now: number): WonAuctionRecord => {
  const { eth, ...fiat } = toCurrencyValues(price);
  return {
    auction: { AuctionId: id, EndingDate: toIsoTime(end), EndingPrice: eth },
    ...toCardAndPlayer(card, now),
    ...fiat,
  };
};

const toReceivedReward = ({ card, date, to }: CardMove, now: number): ReceivedRewardRecord => ({
  TokenId: card.id,
  date: toIsoTime(date),
  valuation_history: { Valuation: toCurrencyValues(getCardValue(card, date)).eth },
  UserTo: to.vexaloId,
  ...toCardAndPlayer(card, now),
});

export const toRewardDetails = ({ card, date }: CardMove, now: number): RewardCardDetailsRecord => {
  const priceGroup = toPriceGroup(card, now);
  return {
    card: toCardRecord(card, now),
    valueThen: { Date: toIsoTime(date), ...toPastValuation(getValuation(toPriceGroup(card, date), date).eth) },
    average: toAveragePrice(getValuation(priceGroup, now).eth),
    floor: marketPrice(getFloorPrice(priceGroup, now)),
  };
};

const toConcludedOffer = (deal: Listing, now: number): AcceptedOfferRecord => {
  const { id, end, price = 0, cards, inReturn = [], seller, buyer, isDirect } = deal;
  const { eth, ...received_amount_fiat } = toCurrencyValues(price);
  return {
    offer: {
      OfferId: id,
      PublicOffer: !isDirect,
      AcceptationDate: toIsoTime(end),
      Taker: buyer?.address,
      Sender: seller?.address,
      Receiver: buyer?.address,
    },
    manager_sending: seller && toTrader(seller),
    manager_receiving: buyer && toTrader(buyer),
    players_sent: cards.map((card) => toCardAndPlayer(card, now)),
    players_received: inReturn.map((card) => toCardAndPlayer(card, now)),
    total_received_value: eth,
    total_sent_value: 0,
    received_amount_fiat,
    sent_amount_fiat: { eur: 0, gbp: 0, usd: 0 },
  };
};

/** The transaction list that each kind of move belongs to. Packs are missing because they aren't transactions. */
export const TRANSACTION_LIST_BY_MOVE_KIND: Partial<Record<Kind, keyof GalleryTransactionsRecord>> = {
  [Kind.Auction]: 'auctions',
  [Kind.BundledAuction]: 'auctions',
  [Kind.Reward]: 'rewards',
  [Kind.InstantBuy]: 'instantBuys',
  [Kind.SingleSaleOffer]: 'offers',
  [Kind.DirectOffer]: 'offers',
  [Kind.Trade]: 'offers',
};

export const toTransactions = (moves: CardMove[], now: number): Required<GalleryTransactionsRecord> => {
  const findMoves = (listName: keyof GalleryTransactionsRecord) =>
    moves.filter((move) => TRANSACTION_LIST_BY_MOVE_KIND[move.kind] === listName);
  const findDeals = (listName: keyof GalleryTransactionsRecord) =>
    findMoves(listName).flatMap((move) => getPastListing(move, now) ?? []);
  return {
    auctions: findDeals('auctions').map((deal) => auctionWon(deal, now)),
    rewards: findMoves('rewards').map((move) => toReceivedReward(move, now)),
    offers: findDeals('offers').map((deal) => toConcludedOffer(deal, now)),
    instantBuys: findDeals('instantBuys').map(({ id, cards: [card] }) => ({
      instantBuyId: id,
      ...toCardAndPlayer(card, now),
    })),
  };
};
