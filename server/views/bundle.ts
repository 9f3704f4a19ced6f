import { AuctionStatus } from '@/constants/market';
import type { BundleCardRecord, BundleDetailsRecord, BundleRecord } from '@/records/market';
import { getRecentAverages } from '../world/averages';
import { toPriceGroup, type Card } from '../world/cards';
import { isEdgeCase } from '../world/edgeCases';
import { getFloorPrice, getValuation } from '../world/prices';
import { bidsUntil, getMinBid, getCurrentPrice, type Listing } from '../world/sales';
import { toCardRecord, powerBreakdown } from './card';
import { toIsoTime } from './date';
import { toTrader } from './manager';
import { toPlayerRecord, playerStatus } from './player';
import { toCurrencyValues } from './price';
import { toClubRecord } from './team';

const getListingSlotId = ({ id }: Listing) => id.slice(0, 5);

const bundleCard = (card: Card, now: number): BundleCardRecord => {
  const { player } = card;
  const priceGroup = toPriceGroup(card, now);
  const { eth, origin } = getValuation(priceGroup, now);
  const { five, fifteen, forty } = getRecentAverages(player, now);
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(player, now),
    player_status: playerStatus(player, now),
    rolling_average_30: eth,
    rolling_average_30_fiat: toCurrencyValues(eth),
    market_price: getFloorPrice(priceGroup, now),
    market_price_fiat: toCurrencyValues(getFloorPrice(priceGroup, now)),
    valuation_origin: origin,
    best_market_price_split: { Split: priceGroup.season },
    AdjustedPowerAfterBuy: powerBreakdown(card, now),
    vx_5_average_5: five.total,
    vx_5_average_20: fifteen.total,
    vx_5_average_40: forty.total,
    l5: five.played,
    l20: fifteen.played,
    l40: forty.played,
  };
};

const toBundleCards = (listing: Listing, now: number) => {
  const [firstCard, ...otherCards] = listing.cards.map((card) => bundleCard(card, now));
  if (!firstCard) return [];
  if (isEdgeCase('bundlesWithoutFloor', getListingSlotId(listing)))
    Object.assign(firstCard, { market_price: -1, market_price_fiat: {} });
  if (isEdgeCase('bundlesWithoutPicture', getListingSlotId(listing)))
    firstCard.card = { ...firstCard.card, PictureUrl: '' };
  return [firstCard, ...otherCards];
};

const toBundleAuction = (listing: Listing, now: number) => ({
  AuctionId: listing.id,
  CurrentPrice: getCurrentPrice(listing, now),
  EndingAt: toIsoTime(listing.end),
});

/** Returns a bundle with the current club of its first card's player. */
export const toBundleRow = (listing: Listing, now: number): BundleRecord => ({
  auction: toBundleAuction(listing, now),
  cards: toBundleCards(listing, now),
  team: toClubRecord(listing.cards[0].player, now),
});

export const bundleDetails = (listing: Listing, now: number): BundleDetailsRecord => ({
  auction: {
    ...toBundleAuction(listing, now),
    CreationDate: toIsoTime(listing.start),
    Status: listing.end <= now ? AuctionStatus.ENDED : AuctionStatus.ONGOING,
  },
  next_bid: getMinBid(listing, now),
  cards: toBundleCards(listing, now),
  bids: bidsUntil(listing, now)
    .map(({ manager, date, price }) => ({
      bid: { CreationDate: toIsoTime(date), Price: String(price) },
      manager: toTrader(manager),
      bid_price_fiat: toCurrencyValues(price),
    }))
    .reverse(),
});
