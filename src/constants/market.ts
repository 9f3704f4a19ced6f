export const TransactionTypes = {
  Auction: 'auction',
  InstantBuy: 'instant_buy',
  Offer: 'offer',
  PublicOffer: 'public_offer',
  DirectOffer: 'direct_offer',
  Reward: 'reward',
  Sale: 'sale',
  Purchase: 'purchase',
  Trade: 'trade',
} as const;
export type TransactionTypes = (typeof TransactionTypes)[keyof typeof TransactionTypes];

/** The data series of a player's price graph. */
export const Transactions = {
  Auctions: 'Auctions',
  'Direct offers': 'Direct offers',
  'Direct offers classic': 'Direct offers classic',
  'Direct offers new season': 'Direct offers new season',
  'Expired listings': 'Expired listings',
  'Expired listings classic': 'Expired listings classic',
  'Expired listings new season': 'Expired listings new season',
  'Public offers': 'Public offers',
  'Public offers classic': 'Public offers classic',
  'Public offers new season': 'Public offers new season',
  'Instant buys': 'Instant buys',
  'Instant buys classic': 'Instant buys classic',
  'Instant buys new season': 'Instant buys new season',
  'Your purchases': 'Your purchases',
  'Your purchases classic': 'Your purchases classic',
  'Your purchases new season': 'Your purchases new season',
  'Your sales': 'Your sales',
  'Your sales classic': 'Your sales classic',
  'Your sales new season': 'Your sales new season',
} as const;
export type Transactions = (typeof Transactions)[keyof typeof Transactions];

/** Type of a single transaction in the price graph. */
export const RestrictedTransactionTypes = {
  Auction: 'Auction',
  DirectOffer: 'Direct offer',
  PublicOffer: 'Public offer',
  InstantBuy: 'Instant buy',
} as const;
export type RestrictedTransactionTypes = (typeof RestrictedTransactionTypes)[keyof typeof RestrictedTransactionTypes];

export const AuctionStatus = {
  ENDED: 'ENDED',
  ONGOING: 'ONGOING',
} as const;
export type AuctionStatus = (typeof AuctionStatus)[keyof typeof AuctionStatus];

export const OfferStatus = {
  ACCEPTED: 'ACCEPTED',
  ENDED: 'ENDED',
  ONGOING: 'ONGOING',
} as const;
export type OfferStatus = (typeof OfferStatus)[keyof typeof OfferStatus];

/** The kind of listing that a price alert is for. */
export const PriceAlertTypes = {
  Auction: 'auction',
  Offer: 'offer',
} as const;
export type PriceAlertTypes = (typeof PriceAlertTypes)[keyof typeof PriceAlertTypes];

/** When an auction alert is sent. The app only offers 5, 15 and 30 minutes before the end, and `WhenListed`. */
export const DurationsBeforeEnd = {
  '5m': '5m0s',
  '15m': '15m0s',
  '30m': '30m0s',
  '1h': '1h0m0s',
  '2h': '2h0m0s',
  '8h': '8h0m0s',
  WhenListed: 'when_auction_is_listed',
} as const;
export type DurationsBeforeEnd = (typeof DurationsBeforeEnd)[keyof typeof DurationsBeforeEnd];

/** Limits a price alert to sellers who accept this currency. */
export const PurchaseOptions = {
  All: 'all',
  Fiat: 'FIAT',
  Eth: 'ETH',
} as const;
export type PurchaseOptions = (typeof PurchaseOptions)[keyof typeof PurchaseOptions];

export const CurrenciesAccepted = {
  Dual: 'DUAL',
  Fiat: 'FIAT',
  Eth: 'ETH',
} as const;
export type CurrenciesAccepted = (typeof CurrenciesAccepted)[keyof typeof CurrenciesAccepted];

/**
 * What a valuation is based on: the average price of a period, the floor price (`bmp`), the last sale or the starting
 * price.
 */
export const ValuationOrigins = {
  '14d': '14d',
  '30d': '30d',
  '3d': '3d',
  '7d': '7d',
  bmp: 'bmp',
  lifetime: 'lifetime',
  lastSale: 'last_sale',
  startingPrice: 'starting_price',
} as const;
export type ValuationOrigins = (typeof ValuationOrigins)[keyof typeof ValuationOrigins];

/** The number of days that an average price covers. */
export const AveragePriceTimeFrames = {
  '3d': '3',
  '7d': '7',
  '14d': '14',
  '30d': '30',
} as const;
export type AveragePriceTimeFrames = (typeof AveragePriceTimeFrames)[keyof typeof AveragePriceTimeFrames];

/** Tabs of the market page. Their labels are translated separately, so these values are never displayed. */
export const MarketPageTabs = {
  liveAuctions: 'Live auctions',
  liveOffers: 'Live offers',
  liveBundles: 'Live bundles',
} as const;
export type MarketPageTabs = (typeof MarketPageTabs)[keyof typeof MarketPageTabs];

export const LIVE_AUCTIONS_BATCH_SIZE = 20;
export const LIVE_OFFERS_BATCH_SIZE = 20;
/** How often the live market is refetched while it is visible, in milliseconds. */
export const LIVE_MARKET_AUTO_REFRESH_INTERVAL = 45_000;
/** How often an open auction is refetched to show new bids, in milliseconds. */
export const OPEN_AUCTION_REFRESH_INTERVAL_MS = 15_000;
/** The number of bids on each page of a bundle's bid list. */
export const BIDS_PER_COLUMN = 5;
