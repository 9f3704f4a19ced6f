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

/** The series of a player's price graph. */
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

/** The kind of one point of the price graph. */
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

/** What a price alert watches. */
export const PriceAlertTypes = {
  Auction: 'auction',
  Offer: 'offer',
} as const;
export type PriceAlertTypes = (typeof PriceAlertTypes)[keyof typeof PriceAlertTypes];

/** When an auction alert fires. The alerts offer only 5, 15 and 30 minutes, and when listed. */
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

/** The currency that the seller must accept. */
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

/** Where a valuation comes from: an average over days, the floor price (`bmp`), the last sale or the starting price. */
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

/** In days. */
export const AveragePriceTimeFrames = {
  '3d': '3',
  '7d': '7',
  '14d': '14',
  '30d': '30',
} as const;
export type AveragePriceTimeFrames = (typeof AveragePriceTimeFrames)[keyof typeof AveragePriceTimeFrames];

/** The tabs of the market page. Their labels are texts of their own. */
export const MarketPageTabs = {
  liveAuctions: 'Live auctions',
  liveOffers: 'Live offers',
  liveBundles: 'Live bundles',
} as const;
export type MarketPageTabs = (typeof MarketPageTabs)[keyof typeof MarketPageTabs];

export const LIVE_AUCTIONS_BATCH_SIZE = 20;
export const LIVE_OFFERS_BATCH_SIZE = 20;
/** After it a list of the market is old, and asked for again as soon as the manager looks at it. */
export const LIVE_MARKET_AUTO_REFRESH_INTERVAL = 45_000;
/** While one looks at an auction, others bid. */
export const OPEN_AUCTION_REFRESH_INTERVAL = 15_000;
/** On one page of a bundle's bids. */
export const BIDS_PER_COLUMN = 5;
