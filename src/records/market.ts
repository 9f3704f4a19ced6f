import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { AuctionStatus, ValuationOrigins } from '@/constants/market';
import type { OngoingOffersSortOrders } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { AuctionBidRecord, CardRecord } from './cards';
import type { PlayerAvailabilityRecord, PlayerRecord } from './players';
import type { TeamRecord } from './teams';

/**
 * Card for sale in an auction or offer. Prices are in ETH unless the field names another currency. -1 means that an
 * average is unknown.
 */
interface TransactionRecord {
  card: CardRecord;
  player: PlayerRecord;
  player_status?: PlayerAvailabilityRecord;
  /** Floor price. 0 or less if there is none. */
  bmp: number;
  /** Season type that the floor price applies to. */
  best_market_price_split?: { Split: CardSeasonTypes };
  /** What the recent average price is based on. */
  valuation_origin?: ValuationOrigins | '';
  /** Recent average price in ETH. `eur`, `usd` and `gbp` contain the same price in other currencies. */
  r30: number;
  eur: number;
  usd: number;
  gbp: number;
  // Average scores over the last 5, 15 and 40 games. In basketball, they cover the last 10 games, the last 40 games and
  // the season, and `avg5` is also the cost.
  avg5: number;
  avg20: number;
  avg40: number;
  // Number of games played out of the last 5, 15 and 40. In basketball, `l5` contains the minutes per game instead.
  l5: number;
  l20: number;
  l40: number;
  /** Power that the card will have for its buyer. */
  adjustedPowerAfterBuy?: { Power: number };
}

export interface AuctionRecord extends TransactionRecord {
  auction: { AuctionId: string; CurrentPrice: number; EndingAt: string };
  /** Minimum next bid in ETH. */
  next_bid?: number;
  /** Whether the user has price alerts for the player. */
  notification_enabled?: boolean;
}

export interface OfferRecord extends TransactionRecord {
  /**
   * Despite their names, the amounts are in ETH. The price is `SendAmountInWei` if that is above 0, otherwise
   * `ReceiveAmountInWei`.
   */
  offer: { OfferId: string; SendAmountInWei: number; ReceiveAmountInWei: number; EndingAt: string };
  /** Whether the user has price alerts for the player. */
  has_player_alerts?: boolean;
}

type Fiat = Partial<Record<'eur' | 'usd' | 'gbp', number>>;

/** Card in a bundle. Prices are in ETH unless the field name contains `fiat`. -1 means that there is no price. */
export interface BundleCardRecord extends Pick<
  TransactionRecord,
  'card' | 'player' | 'player_status' | 'best_market_price_split' | 'valuation_origin'
> {
  /** Recent average price. */
  rolling_average_30: number;
  rolling_average_30_fiat?: Fiat;
  /** Floor price. */
  market_price: number;
  market_price_fiat?: Fiat;
  /** Power that the card will have for its buyer. */
  AdjustedPowerAfterBuy?: { Power: number };
  // Average scores and games played, over the same periods as in `TransactionRecord`.
  vx_5_average_5?: number;
  vx_5_average_20?: number;
  vx_5_average_40?: number;
  l5?: number;
  l20?: number;
  l40?: number;
}

/** Auction of several cards. */
export interface BundleRecord {
  auction: { AuctionId: string; CurrentPrice: number; EndingAt: string };
  cards: BundleCardRecord[];
  /** Club whose logo and name represent the bundle. */
  team?: Pick<TeamRecord, 'PictureUrl' | 'DisplayName'>;
}

export interface BundleDetailsRecord {
  auction: BundleRecord['auction'] & { CreationDate?: string; Status: AuctionStatus };
  next_bid?: number;
  cards: BundleCardRecord[];
  /** Highest bid first. Once the auction has ended, the first bid is the winning one. */
  bids?: AuctionBidRecord[] | null;
}

/** Clubs of the players in a response, keyed by team id. */
export type MarketTeams = Record<string, { pictureUrl?: string }>;

export interface AuctionsResponse {
  auctions: AuctionRecord[];
  teams?: MarketTeams;
}
export interface OffersResponse {
  offers: OfferRecord[];
  teams?: MarketTeams;
}

/** Filter for a player's average scores over a number of games. */
export interface ScoreFilterRecord {
  all_around_range: [number, number];
  average_range: [number, number];
  decisive_range: [number, number];
  /** If false, the ranges are kept but not applied. */
  enabled: boolean;
}

/** Price range as typed by the user, with a period as the decimal separator. Requests convert it to numbers. */
export type PriceRange = [from: string, to: string];

/** Filters for auctions, offers or bundles. An empty array means no restriction. */
export interface MarketFiltersRecord {
  /** The highest age that can be selected includes all ages above it. */
  ageRange: [number, number];
  averagePriceFilter: boolean;
  averagePriceRange: PriceRange;
  /** Always empty for offers, which filter baseball players by `footballPlayingStatus`. */
  baseballPlayingStatus: string[];
  baseballPositions: string[];
  baseballTeams: string[];
  basketballPlayingStatus: string[];
  basketballPositions: string[];
  basketballTeams: string[];
  floorPriceFilter: boolean;
  floorPriceRange: PriceRange;
  currentPriceFilter: boolean;
  currentPriceRange: PriceRange;
  /** Contains at most one status. "all" means the same as an empty array. */
  footballPlayingStatus: string[];
  footballPositions: string[];
  footballTeams: string[];
  /** Number of an upcoming football gameweek. Only players with a game in it are shown. "0" means no restriction. */
  gameweekFilterValue: string;
  /** League slugs. For bundles, "all" means the same as an empty array. */
  leagues: string[];
  /** Currency of the price ranges. */
  localCurrency: Currencies;
  scarcities: string[];
  // Score filters for the last 15, 40 and 5 games. In basketball, they cover the last 40 games, the season and the last
  // 10 games.
  scoreFiltersL15: ScoreFilterRecord;
  scoreFiltersL40: ScoreFilterRecord;
  scoreFiltersL5: ScoreFilterRecord;
  competitionsEligible: string[];
  sport: Sports;
  u23Only: boolean;
  /** Only shows cards priced below their recent average. */
  underAverage: boolean;
  /** Only shows auctions below the floor price, or offers at the floor price. */
  underMp: boolean;
  /** Ids of watchlists that the user owns or follows. */
  watchlists: string[];
}
export interface OfferFiltersRecord extends MarketFiltersRecord {
  order: OngoingOffersSortOrders;
  seasons: string[];
}
export interface BundleFiltersRecord extends MarketFiltersRecord {
  bundlePrice: boolean;
  bundlePriceRange: PriceRange;
}

/** Filter preset as returned by the server. Presets only exist for football. */
export interface FiltersPresetRecord extends Record<PresetFlag, boolean> {
  name: string;
  /** Slugs separated by ", ". If missing, empty or "all", there is no restriction. `clubs` has the same format. */
  leagues?: string;
  clubs?: string;
  // Bounds of the age and price ranges. Any of them may be missing.
  min_age?: number;
  max_age?: number;
  avg_min?: number;
  avg_max?: number;
  bmp_min?: number;
  bmp_max?: number;
  current_price_min?: number;
  current_price_max?: number;
  currency: Currencies;
  vx5_filters?: ScoreFilterRecord | null;
  vx15_filters?: ScoreFilterRecord | null;
  vx40_filters?: ScoreFilterRecord | null;
  watchlists?: string[] | null;
}
type PresetFlag =
  | 'starter'
  | 'substitute'
  | 'not_playing'
  | 'goalkeeper'
  | 'defender'
  | 'midfielder'
  | 'forward'
  | 'limited'
  | 'rare'
  | 'super_rare'
  | 'unique'
  // Whether the filters for the recent average price, the floor price and the current price are enabled.
  | 'avg'
  | 'bmp'
  | 'current_price'
  | 'u23'
  | 'under_avg'
  | 'under_bmp';
