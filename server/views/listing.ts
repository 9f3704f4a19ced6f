import { Currencies } from '@/constants/currencies';
import type {
  AuctionDetailsRecord,
  InstantBuyRecord,
  OfferDetailsRecord,
  OfferedCardRecord,
  TransactionValuesRecord,
} from '@/records/cards';
import type { AuctionRecord, MarketTeams, OfferRecord } from '@/records/market';
import { sumBy } from '../core/numbers';
import { getGamesOrMinutes, getRecentAverages } from '../world/averages';
import { toPriceGroup, getTotalCardValue, type Card } from '../world/cards';
import { clubIdAt } from '../world/players';
import { getFloorPrice, getValuation } from '../world/prices';
import { bidsUntil, getMinBid, getCurrentPrice, type Listing } from '../world/sales';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { toCardRecord, powerBreakdown } from './card';
import { toIsoTime } from './date';
import { toTrader, toPublicManagerProfile } from './manager';
import { getPictureUrl } from './pictureUrl';
import { toPlayerLite, toPlayerRecord, playerStatus } from './player';
import { toCurrencyValues, toAveragePrice, marketPrice, toPastValuation } from './price';
import { toClubRecord, teamLogo } from './team';

/** Returns the card fields that auctions and offers have in common. */
const getMarketCardFields = (card: Card, now: number) => {
  const { player } = card;
  const priceGroup = toPriceGroup(card, now);
  const { eth, origin } = getValuation(priceGroup, now);
  const { eth: r30, ...fiat } = toCurrencyValues(eth);
  const { five, fifteen, forty } = getRecentAverages(player, now);
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(player, now),
    player_status: playerStatus(player, now),
    bmp: getFloorPrice(priceGroup, now),
    best_market_price_split: { Split: priceGroup.season },
    valuation_origin: origin,
    r30,
    ...fiat,
    avg5: five.total,
    avg20: fifteen.total,
    avg40: forty.total,
    // In basketball, the app only shows `l5`, as minutes per game.
    l5: getGamesOrMinutes(player, five),
    l20: fifteen.played,
    l40: forty.played,
    adjustedPowerAfterBuy: powerBreakdown(card, now),
  };
};

export const toAuctionRow = (listing: Listing, now: number): AuctionRecord => ({
  auction: { AuctionId: listing.id, CurrentPrice: getCurrentPrice(listing, now), EndingAt: toIsoTime(listing.end) },
  next_bid: getMinBid(listing, now),
  ...getMarketCardFields(listing.cards[0], now),
});

/** Returns an offer. Its amounts are in ETH, despite the field names. */
export const toOfferRow = (listing: Listing, now: number): OfferRecord => ({
  offer: {
    OfferId: listing.id,
    SendAmountInWei: 0,
    ReceiveAmountInWei: getCurrentPrice(listing, now),
    EndingAt: toIsoTime(listing.end),
  },
  ...getMarketCardFields(listing.cards[0], now),
});

/** Returns the logos of the players' clubs, keyed by team id. */
export const getClubLogos = (players: Player[], now: number): MarketTeams =>
  Object.fromEntries(
    players.flatMap((player) => {
      const club = clubIdAt(player, now);
      return club ? [[club, { pictureUrl: teamLogo(findTeam(club)) }]] : [];
    }),
  );

/** Returns a card with its player, their club and the card's power. */
export const toCardEntry = (card: Card, now: number): OfferedCardRecord => ({
  card: toCardRecord(card, now),
  player: toPlayerRecord(card.player, now),
  team: toClubRecord(card.player, now),
  adjustedPowerAfterBuy: powerBreakdown(card, now),
});

export const toAuctionDetails = (listing: Listing, now: number): AuctionDetailsRecord => {
  const [card] = listing.cards;
  const priceGroup = toPriceGroup(card, now);
  const { adjustedPowerAfterBuy, ...cardFields } = toCardEntry(card, now);
  const hasEnded = listing.end <= now;
  const price = getCurrentPrice(listing, now);
  return {
    auction: {
      AuctionId: listing.id,
      EndingDate: hasEnded ? toIsoTime(listing.end) : null,
      EndingAt: toIsoTime(listing.end),
      EndingPrice: hasEnded ? price : 0,
      CurrentPrice: price,
    },
    card: {
      ...cardFields,
      rt: toAveragePrice(getValuation(priceGroup, now).eth),
      bmp: marketPrice(getFloorPrice(priceGroup, now)),
    },
    next_bid: getMinBid(listing, now),
    // The highest bid comes first.
    bids: bidsUntil(listing, now)
      .map((bid) => {
        const { eth, ...bid_price_fiat } = toCurrencyValues(bid.price);
        return {
          bid: { CreationDate: toIsoTime(bid.date), Price: eth },
          manager: toPublicManagerProfile(bid.manager),
          bid_price_fiat,
        };
      })
      .reverse(),
    adjustedPowerAfterBuy,
    valuation_then: toPastValuation(getValuation(priceGroup, Math.min(now, listing.end)).eth),
  };
};

/** Returns the total value of the money and cards that one side of an offer gives. */
const getOfferSideValue = (eth: number, cards: Card[], valuationDate: number, now: number): TransactionValuesRecord => {
  const values = {
    eth: toCurrencyValues(eth),
    valuation_history: toCurrencyValues(eth + getTotalCardValue(cards, valuationDate)),
    cards: toCurrencyValues(eth + getTotalCardValue(cards, now)),
    floor: toCurrencyValues(eth + sumBy(cards, (card) => Math.max(0, getFloorPrice(toPriceGroup(card, now), now)))),
  };
  const getValuesIn = (currency: Currencies) => ({
    eth: values.eth[currency],
    valuation_history: values.valuation_history[currency],
    cards: values.cards[currency],
    floor: values.floor[currency],
  });
  return {
    value_eth: getValuesIn(Currencies.eth),
    value_eur: getValuesIn(Currencies.eur),
    value_gbp: getValuesIn(Currencies.gbp),
    value_usd: getValuesIn(Currencies.usd),
  };
};

export const offerDetails = (listing: Listing, now: number): OfferDetailsRecord => {
  const { cards, inReturn = [], seller, buyer, isDirect = false, end } = listing;
  const isAccepted = !!buyer && end <= now;
  const valuationDate = Math.min(end, now);
  const price = getCurrentPrice(listing, now);
  return {
    offer: {
      OfferId: listing.id,
      PublicOffer: !isDirect,
      EndingAt: toIsoTime(end),
      AcceptationDate: isAccepted ? toIsoTime(end) : null,
      ReceiveAmountInWei: price,
    },
    players_sent: cards.map((card) => toCardEntry(card, now)),
    players_received: inReturn.map((card) => toCardEntry(card, now)),
    manager_sending: seller && toTrader(seller),
    manager_receiving: buyer && (isAccepted || isDirect) ? toTrader(buyer) : undefined,
    sent_value: getOfferSideValue(0, cards, valuationDate, now),
    received_value: getOfferSideValue(price, inReturn, valuationDate, now),
  };
};

/** Returns an instant buy. Its fields are in camelCase, unlike those of other listings. */
export const toInstantBuyDetails = (listing: Listing, now: number): InstantBuyRecord => {
  const [card] = listing.cards;
  const club = clubIdAt(card.player, now);
  const {
    Power: power,
    Season: season,
    Scarcity: scarcity,
    Xp: xp,
    Collection: collection,
  } = powerBreakdown(card, now);
  return {
    instantBuy: { ...toCurrencyValues(getCurrentPrice(listing, now)), endDate: toIsoTime(listing.end) },
    card: {
      power: String(power),
      scarcity: card.scarcity,
      pictureUrl: getPictureUrl('cards', card.id),
      season: card.season,
      serialNumber: card.serial,
      position: card.player.position,
    },
    player: toPlayerLite(card.player, now),
    team: { pictureUrl: club ? teamLogo(findTeam(club)) : '' },
    adjustedPowerAfterBuy: { power, season, scarcity, xp, collection },
  };
};
