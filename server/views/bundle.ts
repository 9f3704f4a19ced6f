import { AuctionStatus } from '@/constants/market';
import type { BundleCardRecord, BundleDetailsRecord, BundleRecord } from '@/records/market';
import { recentAverages } from '../world/averages';
import { lotOf, type Card } from '../world/cards';
import { isCast } from '../world/cast';
import { floorOf, valuationOf } from '../world/prices';
import { bidsUntil, nextBidOf, priceOf, type Listing } from '../world/sales';
import { cardRecord, powerBreakdown } from './card';
import { isoTime } from './date';
import { dealerRecord } from './manager';
import { playerRecord, playerStatus } from './player';
import { amounts } from './price';
import { clubRecord } from './team';

const slotOf = ({ id }: Listing) => id.slice(0, 5);

const bundleCard = (card: Card, now: number): BundleCardRecord => {
  const { player } = card;
  const lot = lotOf(card, now);
  const { eth, origin } = valuationOf(lot, now);
  const { five, fifteen, forty } = recentAverages(player, now);
  return {
    card: cardRecord(card, now),
    player: playerRecord(player, now),
    player_status: playerStatus(player, now),
    rolling_average_30: eth,
    rolling_average_30_fiat: amounts(eth),
    market_price: floorOf(lot, now),
    market_price_fiat: amounts(floorOf(lot, now)),
    valuation_origin: origin,
    best_market_price_split: { Split: lot.season },
    AdjustedPowerAfterBuy: powerBreakdown(card, now),
    vx_5_average_5: five.total,
    vx_5_average_20: fifteen.total,
    vx_5_average_40: forty.total,
    l5: five.played,
    l20: fifteen.played,
    l40: forty.played,
  };
};

const bundleCards = (listing: Listing, now: number) => {
  const [first, ...others] = listing.cards.map((card) => bundleCard(card, now));
  if (!first) return [];
  if (isCast('bundlesWithoutFloor', slotOf(listing))) Object.assign(first, { market_price: -1, market_price_fiat: {} });
  if (isCast('bundlesWithoutPicture', slotOf(listing))) first.card = { ...first.card, PictureUrl: '' };
  return [first, ...others];
};

const auctionOf = (listing: Listing, now: number) => ({
  AuctionId: listing.id,
  CurrentPrice: priceOf(listing, now),
  EndingAt: isoTime(listing.end),
});

/** It is shown with the club of its first card. */
export const bundleRow = (listing: Listing, now: number): BundleRecord => ({
  auction: auctionOf(listing, now),
  cards: bundleCards(listing, now),
  team: clubRecord(listing.cards[0].player, now),
});

export const bundleDetails = (listing: Listing, now: number): BundleDetailsRecord => ({
  auction: {
    ...auctionOf(listing, now),
    CreationDate: isoTime(listing.start),
    Status: listing.end <= now ? AuctionStatus.ENDED : AuctionStatus.ONGOING,
  },
  next_bid: nextBidOf(listing, now),
  cards: bundleCards(listing, now),
  bids: bidsUntil(listing, now)
    .map(({ manager, date, price }) => ({
      bid: { CreationDate: isoTime(date), Price: String(price) },
      manager: dealerRecord(manager),
      bid_price_fiat: amounts(price),
    }))
    .reverse(),
});
