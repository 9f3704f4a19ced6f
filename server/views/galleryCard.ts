import { CardStatuses, LowercaseCardStatuses as Kind } from '@/constants/cards';
import type {
  GalleryCardRecord,
  GamingUtilityRecord,
  OnSaleCardRecord,
  OwnCardRecord,
  RosterPriceRecord,
} from '@/records/gallery';
import type { Call } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { gamesOrMinutes, recentAverages } from '../world/averages';
import { lotOf, type Card } from '../world/cards';
import { wonBy, type Service } from '../world/careers';
import { movesOf, type Move } from '../world/ledger';
import { offerOf } from '../world/listings';
import { floorOf, valuationOf } from '../world/prices';
import { RATES } from '../world/rates';
import { priceOf } from '../world/sales';
import type { Player } from '../world/types';
import { cardRecord } from './card';
import { playerRecord, playerStatus } from './player';
import { amounts, averagePrice, marketPrice } from './price';

const STATUSES: Partial<Record<Kind, OwnCardRecord['LastStatus']>> = {
  [Kind.Auction]: 'Auction',
  [Kind.BundledAuction]: CardStatuses.Bundle,
  [Kind.InstantBuy]: CardStatuses.InstantBuy,
  [Kind.Pack]: CardStatuses.Vexalo,
  [Kind.Reward]: CardStatuses.Reward,
  [Kind.Trade]: CardStatuses.Trade,
  [Kind.SingleSaleOffer]: CardStatuses.Sold,
};

/** How a card came to whoever has it. */
export const lastStatusOf = (move?: Move) => move && STATUSES[move.kind];

/** What every list of a manager's own cards tells of one. A direct offer has no status. */
const ownCard = (card: Card, call: Call) => {
  const { now } = call;
  const last = movesOf(card, now).at(-1);
  const { eth: price, ...fiat } = amounts(last?.price ?? 0);
  return {
    card: { ...cardRecord(card, now), LastStatus: lastStatusOf(last) },
    card_last_move: price ? { details: { price, ...fiat } } : {},
    has_price_alerts: hasPriceAlerts(call, card.player.id),
    favorited: isFavorite(call, card.player.id),
  };
};

const formOf = (player: Player, now: number) => {
  const { five, fifteen } = recentAverages(player, now);
  return {
    avg5: five.total,
    avg20: fifteen.total,
    l5: gamesOrMinutes(player, five),
    l20: gamesOrMinutes(player, fifteen),
  };
};

export const galleryCard = (card: Card, call: Call): GalleryCardRecord => {
  const { player } = card;
  const { now } = call;
  const lot = lotOf(card, now);
  const offer = offerOf(card, now);
  return {
    ...ownCard(card, call),
    player: playerRecord(player, now),
    availability_status: playerStatus(player, now),
    ...formOf(player, now),
    bmp: marketPrice(floorOf(lot, now)),
    r30: averagePrice(valuationOf(lot, now).eth),
    offer: offer && { OfferId: offer.id, ReceiveAmountInWei: priceOf(offer, now) },
    price_info: RATES,
  };
};

/** Nothing for a card that is not for sale. */
export const cardOnSale = (card: Card, now: number): OnSaleCardRecord[] => {
  const offer = offerOf(card, now);
  const lot = lotOf(card, now);
  return offer
    ? [
        {
          card: cardRecord(card, now),
          player: playerRecord(card.player, now),
          player_status: playerStatus(card.player, now),
          ...formOf(card.player, now),
          bmp: floorOf(lot, now),
          r30: valuationOf(lot, now).eth,
          offer: { ReceiveAmountInWei: priceOf(offer, now) },
        },
      ]
    : [];
};

const percent = (part: number, whole: number) => (whole ? Math.round((part * 1000) / whole) / 10 : 0);

export const rosterPrice = (card: Card, call: Call, worth: { now: number; yesterday: number; lastWeek: number }) => {
  const variation = (before: number) => percent(worth.now - before, before);
  const [yesterday, lastWeek] = [variation(worth.yesterday), variation(worth.lastWeek)];
  return {
    ...ownCard(card, call),
    player_name: card.player.name,
    player_status: playerStatus(card.player, call.now),
    real_time_valuation: averagePrice(worth.now),
    floor_price: marketPrice(floorOf(lotOf(card, call.now), call.now)),
    yesterday_variation: yesterday,
    last_week_variation: lastWeek,
    // The rates never move.
    yesterday_variation_fiat: yesterday,
    last_week_variation_fiat: lastWeek,
  } satisfies RosterPriceRecord;
};

export const gamingUtility = (service: Service, now: number): GamingUtilityRecord => {
  const { card, eligible, picked, played, pickedPlayed, started, pickedStarted, cards, eth } = service;
  const total = wonBy(service, now);
  return {
    card: cardRecord(card, now),
    player: playerRecord(card.player, now),
    eligible,
    picked,
    ratio: percent(picked, eligible),
    played,
    picked_played: pickedPlayed,
    picked_played_ratio: percent(pickedPlayed, played),
    started,
    picked_started: pickedStarted,
    picked_started_ratio: percent(pickedStarted, started),
    won_cards: cards,
    won_eth: amounts(eth).eth,
    total_eth_won: amounts(total).eth,
    total_won: amounts(total),
  };
};
