import { Currencies } from '@/constants/currencies';
import type {
  AuctionDetailsRecord,
  InstantBuyRecord,
  OfferDetailsRecord,
  OfferedCardRecord,
  TransactionValuesRecord,
} from '@/records/cards';
import type { AuctionRecord, MarketTeams, OfferRecord } from '@/records/market';
import { sumOf } from '../core/numbers';
import { gamesOrMinutes, recentAverages } from '../world/averages';
import { lotOf, worthOf, type Card } from '../world/cards';
import { clubAt } from '../world/players';
import { floorOf, valuationOf } from '../world/prices';
import { bidsUntil, nextBidOf, priceOf, type Listing } from '../world/sales';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { cardRecord, powerBreakdown } from './card';
import { isoTime } from './date';
import { dealerRecord, managerEntry } from './manager';
import { picture } from './picture';
import { playerLite, playerRecord, playerStatus } from './player';
import { amounts, averagePrice, marketPrice, pastValuation } from './price';
import { clubRecord, teamLogo } from './team';

/** The card that is for sale, as the market's lists show it. */
const cardOnMarket = (card: Card, now: number) => {
  const { player } = card;
  const lot = lotOf(card, now);
  const { eth, origin } = valuationOf(lot, now);
  const { eth: r30, ...fiat } = amounts(eth);
  const { five, fifteen, forty } = recentAverages(player, now);
  return {
    card: cardRecord(card, now),
    player: playerRecord(player, now),
    player_status: playerStatus(player, now),
    bmp: floorOf(lot, now),
    best_market_price_split: { Split: lot.season },
    valuation_origin: origin,
    r30,
    ...fiat,
    avg5: five.total,
    avg20: fifteen.total,
    avg40: forty.total,
    l5: gamesOrMinutes(player, five),
    l20: fifteen.played,
    l40: forty.played,
    adjustedPowerAfterBuy: powerBreakdown(card, now),
  };
};

export const auctionRow = (listing: Listing, now: number): AuctionRecord => ({
  auction: { AuctionId: listing.id, CurrentPrice: priceOf(listing, now), EndingAt: isoTime(listing.end) },
  next_bid: nextBidOf(listing, now),
  ...cardOnMarket(listing.cards[0], now),
});

/** "Wei" or not: the amounts are ETH. */
export const offerRow = (listing: Listing, now: number): OfferRecord => ({
  offer: {
    OfferId: listing.id,
    SendAmountInWei: 0,
    ReceiveAmountInWei: priceOf(listing, now),
    EndingAt: isoTime(listing.end),
  },
  ...cardOnMarket(listing.cards[0], now),
});

/** The clubs of the players in a list, by id. */
export const teamsOf = (players: Player[], now: number): MarketTeams =>
  Object.fromEntries(
    players.flatMap((player) => {
      const club = clubAt(player, now);
      return club ? [[club, { pictureUrl: teamLogo(findTeam(club)) }]] : [];
    }),
  );

/** A card with its player and his club, as the detail answers have it. */
export const cardEntry = (card: Card, now: number): OfferedCardRecord => ({
  card: cardRecord(card, now),
  player: playerRecord(card.player, now),
  team: clubRecord(card.player, now),
  adjustedPowerAfterBuy: powerBreakdown(card, now),
});

export const auctionDetails = (listing: Listing, now: number): AuctionDetailsRecord => {
  const [card] = listing.cards;
  const lot = lotOf(card, now);
  const { adjustedPowerAfterBuy, ...entry } = cardEntry(card, now);
  const hasEnded = listing.end <= now;
  const price = priceOf(listing, now);
  return {
    auction: {
      AuctionId: listing.id,
      EndingDate: hasEnded ? isoTime(listing.end) : null,
      EndingAt: isoTime(listing.end),
      EndingPrice: hasEnded ? price : 0,
      CurrentPrice: price,
    },
    card: { ...entry, rt: averagePrice(valuationOf(lot, now).eth), bmp: marketPrice(floorOf(lot, now)) },
    next_bid: nextBidOf(listing, now),
    // The highest first
    bids: bidsUntil(listing, now)
      .map((bid) => {
        const { eth, ...bid_price_fiat } = amounts(bid.price);
        return {
          bid: { CreationDate: isoTime(bid.date), Price: eth },
          manager: managerEntry(bid.manager),
          bid_price_fiat,
        };
      })
      .reverse(),
    adjustedPowerAfterBuy,
    valuation_then: pastValuation(valuationOf(lot, Math.min(now, listing.end)).eth),
  };
};

/** What one side of an offer gives: money, cards, or both. */
const sideValue = (eth: number, cards: Card[], date: number, now: number): TransactionValuesRecord => {
  const figures = {
    eth: amounts(eth),
    valuation_history: amounts(eth + worthOf(cards, date)),
    cards: amounts(eth + worthOf(cards, now)),
    floor: amounts(eth + sumOf(cards, (card) => Math.max(0, floorOf(lotOf(card, now), now)))),
  };
  const inCurrency = (currency: Currencies) => ({
    eth: figures.eth[currency],
    valuation_history: figures.valuation_history[currency],
    cards: figures.cards[currency],
    floor: figures.floor[currency],
  });
  return {
    value_eth: inCurrency(Currencies.eth),
    value_eur: inCurrency(Currencies.eur),
    value_gbp: inCurrency(Currencies.gbp),
    value_usd: inCurrency(Currencies.usd),
  };
};

export const offerDetails = (listing: Listing, now: number): OfferDetailsRecord => {
  const { cards, inReturn = [], seller, buyer, isDirect = false, end } = listing;
  const isAccepted = !!buyer && end <= now;
  const date = Math.min(end, now);
  const price = priceOf(listing, now);
  return {
    offer: {
      OfferId: listing.id,
      PublicOffer: !isDirect,
      EndingAt: isoTime(end),
      AcceptationDate: isAccepted ? isoTime(end) : null,
      ReceiveAmountInWei: price,
    },
    players_sent: cards.map((card) => cardEntry(card, now)),
    players_received: inReturn.map((card) => cardEntry(card, now)),
    manager_sending: seller && dealerRecord(seller),
    manager_receiving: buyer && (isAccepted || isDirect) ? dealerRecord(buyer) : undefined,
    sent_value: sideValue(0, cards, date, now),
    received_value: sideValue(price, inReturn, date, now),
  };
};

/** Instant buys write everything in small letters. */
export const instantBuyDetails = (listing: Listing, now: number): InstantBuyRecord => {
  const [card] = listing.cards;
  const club = clubAt(card.player, now);
  const {
    Power: power,
    Season: season,
    Scarcity: scarcity,
    Xp: xp,
    Collection: collection,
  } = powerBreakdown(card, now);
  return {
    instantBuy: { ...amounts(priceOf(listing, now)), endDate: isoTime(listing.end) },
    card: {
      power: String(power),
      scarcity: card.scarcity,
      pictureUrl: picture('cards', card.id),
      season: card.season,
      serialNumber: card.serial,
      position: card.player.position,
    },
    player: playerLite(card.player, now),
    team: { pictureUrl: club ? teamLogo(findTeam(club)) : '' },
    adjustedPowerAfterBuy: { power, season, scarcity, xp, collection },
  };
};
