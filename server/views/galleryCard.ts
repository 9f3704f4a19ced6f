import { CardStatuses, LowercaseCardStatuses as Kind } from '@/constants/cards';
import type {
  GalleryCardRecord,
  GamingUtilityRecord,
  OnSaleCardRecord,
  AcquiredCardRecord,
  RosterPriceRecord,
} from '@/records/gallery';
import type { HandlerContext } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { getGamesOrMinutes, getRecentAverages } from '../world/averages';
import { toPriceGroup, type Card } from '../world/cards';
import { getTotalWinnings, type CardUsage } from '../world/cardUsage';
import { EXCHANGE_RATES } from '../world/exchangeRates';
import { movesOf, type CardMove } from '../world/ledger';
import { offerOf } from '../world/listings';
import { getFloorPrice, getValuation } from '../world/prices';
import { getCurrentPrice } from '../world/sales';
import type { Player } from '../world/types';
import { toCardRecord } from './card';
import { toPlayerRecord, playerStatus } from './player';
import { toCurrencyValues, toAveragePrice, marketPrice } from './price';

const LAST_STATUS_BY_MOVE_KIND: Partial<Record<Kind, AcquiredCardRecord['LastStatus']>> = {
  [Kind.Auction]: 'Auction',
  [Kind.BundledAuction]: CardStatuses.Bundle,
  [Kind.InstantBuy]: CardStatuses.InstantBuy,
  [Kind.Pack]: CardStatuses.Vexalo,
  [Kind.Reward]: CardStatuses.Reward,
  [Kind.Trade]: CardStatuses.Trade,
  [Kind.SingleSaleOffer]: CardStatuses.Sold,
};

/** Returns how the owner acquired a card, given the card's last move, or `undefined` for direct offers. */
export const getLastStatus = (move?: CardMove) => move && LAST_STATUS_BY_MOVE_KIND[move.kind];

/** Returns the fields that gallery cards and roster prices have in common. */
const getGalleryCardFields = (card: Card, context: HandlerContext) => {
  const { now } = context;
  const lastMove = movesOf(card, now).at(-1);
  const { eth: price, ...fiat } = toCurrencyValues(lastMove?.price ?? 0);
  return {
    card: { ...toCardRecord(card, now), LastStatus: getLastStatus(lastMove) },
    card_last_move: price ? { details: { price, ...fiat } } : {},
    has_price_alerts: hasPriceAlerts(context, card.player.id),
    favorited: isFavorite(context, card.player.id),
  };
};

const getScoreAverages = (player: Player, now: number) => {
  const { five, fifteen } = getRecentAverages(player, now);
  return {
    avg5: five.total,
    avg20: fifteen.total,
    l5: getGamesOrMinutes(player, five),
    l20: getGamesOrMinutes(player, fifteen),
  };
};

export const toGalleryCard = (card: Card, context: HandlerContext): GalleryCardRecord => {
  const { player } = card;
  const { now } = context;
  const priceGroup = toPriceGroup(card, now);
  const offer = offerOf(card, now);
  return {
    ...getGalleryCardFields(card, context),
    player: toPlayerRecord(player, now),
    availability_status: playerStatus(player, now),
    ...getScoreAverages(player, now),
    bmp: marketPrice(getFloorPrice(priceGroup, now)),
    r30: toAveragePrice(getValuation(priceGroup, now).eth),
    offer: offer && { OfferId: offer.id, ReceiveAmountInWei: getCurrentPrice(offer, now) },
    price_info: EXCHANGE_RATES,
  };
};

/** Returns the card with its price and market value, or an empty list if it isn't for sale. */
export const toOnSaleCards = (card: Card, now: number): OnSaleCardRecord[] => {
  const offer = offerOf(card, now);
  const priceGroup = toPriceGroup(card, now);
  return offer
    ? [
        {
          card: toCardRecord(card, now),
          player: toPlayerRecord(card.player, now),
          player_status: playerStatus(card.player, now),
          ...getScoreAverages(card.player, now),
          bmp: getFloorPrice(priceGroup, now),
          r30: getValuation(priceGroup, now).eth,
          offer: { ReceiveAmountInWei: getCurrentPrice(offer, now) },
        },
      ]
    : [];
};

const toPercent = (part: number, whole: number) => (whole ? Math.round((part * 1000) / whole) / 10 : 0);

export const toRosterPrice = (
  card: Card,
  context: HandlerContext,
  valuations: { now: number; yesterday: number; lastWeek: number },
) => {
  const getPercentChange = (previousValue: number) => toPercent(valuations.now - previousValue, previousValue);
  const [changeSinceYesterday, changeSinceLastWeek] = [
    getPercentChange(valuations.yesterday),
    getPercentChange(valuations.lastWeek),
  ];
  return {
    ...getGalleryCardFields(card, context),
    player_name: card.player.name,
    player_status: playerStatus(card.player, context.now),
    real_time_valuation: toAveragePrice(valuations.now),
    floor_price: marketPrice(getFloorPrice(toPriceGroup(card, context.now), context.now)),
    yesterday_variation: changeSinceYesterday,
    last_week_variation: changeSinceLastWeek,
    // Exchange rates are constant here, so prices in fiat change by the same percentage.
    yesterday_variation_fiat: changeSinceYesterday,
    last_week_variation_fiat: changeSinceLastWeek,
  } satisfies RosterPriceRecord;
};

export const gamingUtility = (usage: CardUsage, now: number): GamingUtilityRecord => {
  const { card, eligible, picked, played, pickedPlayed, started, pickedStarted, cards, eth } = usage;
  const totalWon = getTotalWinnings(usage, now);
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(card.player, now),
    eligible,
    picked,
    ratio: toPercent(picked, eligible),
    played,
    picked_played: pickedPlayed,
    picked_played_ratio: toPercent(pickedPlayed, played),
    started,
    picked_started: pickedStarted,
    picked_started_ratio: toPercent(pickedStarted, started),
    won_cards: cards,
    won_eth: toCurrencyValues(eth).eth,
    total_eth_won: toCurrencyValues(totalWon).eth,
    total_won: toCurrencyValues(totalWon),
  };
};
