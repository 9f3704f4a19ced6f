import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { AuctionStatus, ValuationOrigins } from '@/constants/market';
import type { OngoingOffersSortOrders } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { AuctionBidRecord, CardRecord } from './cards';
import type { Availability, PlayerRecord } from './players';
import type { TeamRecord } from './teams';

/** A card for sale, as the live lists send it. Prices are in ETH; -1 stands for an average that is not known. */
interface TransactionRecord {
  card: CardRecord;
  player: PlayerRecord;
  player_status?: Availability;
  /** The floor price; 0 or less for none. */
  bmp: number;
  /** The season split that the floor price belongs to. */
  best_market_price_split?: { Split: CardSeasonTypes };
  /** How the recent average was found. */
  valuation_origin?: ValuationOrigins | '';
  /** The recent average price, in ETH and below in money. */
  r30: number;
  eur: number;
  usd: number;
  gbp: number;
  // Score averages over the short, the middle and the long window. For basketball players the first one is the cost.
  avg5: number;
  avg20: number;
  avg40: number;
  // The games played in these windows; for basketball players the minutes in a game.
  l5: number;
  l20: number;
  l40: number;
  /** The card's power once it is bought. */
  adjustedPowerAfterBuy?: { Power: number };
}

/** A running auction. */
export interface AuctionRecord extends TransactionRecord {
  auction: { AuctionId: string; CurrentPrice: number; EndingAt: string };
  /** The least that can be bid, in ETH. */
  next_bid?: number;
  /** The manager has price alerts on the player. */
  notification_enabled?: boolean;
}

/** A running offer. */
export interface OfferRecord extends TransactionRecord {
  /** Whatever their names say, the amounts are in ETH. The first one is the price if it is above 0, else the second. */
  offer: { OfferId: string; SendAmountInWei: number; ReceiveAmountInWei: number; EndingAt: string };
  /** The manager has price alerts on the player. */
  has_player_alerts?: boolean;
}

type Fiat = Partial<Record<'eur' | 'usd' | 'gbp', number>>;

/** One card of a bundle. Prices are in ETH; -1 stands for none. */
export interface BundleCardRecord extends Pick<
  TransactionRecord,
  'card' | 'player' | 'player_status' | 'best_market_price_split' | 'valuation_origin'
> {
  /** The recent average. */
  rolling_average_30: number;
  rolling_average_30_fiat?: Fiat;
  /** The floor price. */
  market_price: number;
  market_price_fiat?: Fiat;
  /** The card's power once it is bought. */
  AdjustedPowerAfterBuy?: { Power: number };
  // Score averages, and the games played, over the last 5, 20 and 40 games
  vx_5_average_5?: number;
  vx_5_average_20?: number;
  vx_5_average_40?: number;
  l5?: number;
  l20?: number;
  l40?: number;
}

/** Several cards in one auction. */
export interface BundleRecord {
  auction: { AuctionId: string; CurrentPrice: number; EndingAt: string };
  cards: BundleCardRecord[];
  /** The club that the bundle is shown with. */
  team?: Pick<TeamRecord, 'PictureUrl' | 'DisplayName'>;
}

export interface BundleDetailsRecord {
  auction: BundleRecord['auction'] & { CreationDate?: string; Status: AuctionStatus };
  next_bid?: number;
  cards: BundleCardRecord[];
  /** The highest first: the winner's, once it has ended. */
  bids?: AuctionBidRecord[] | null;
}

/** What the live lists tell of their players' clubs, by team id. */
export type MarketTeams = Record<string, { pictureUrl?: string }>;

export interface AuctionsAnswer {
  auctions: AuctionRecord[];
  teams?: MarketTeams;
}
export interface OffersAnswer {
  offers: OfferRecord[];
  teams?: MarketTeams;
}

/** Averages over one window of games. The market has three: see `MarketFiltersRecord`. */
export interface ScoreFilterRecord {
  all_around_range: [number, number];
  average_range: [number, number];
  decisive_range: [number, number];
  /** Off, it filters nothing and keeps its ranges. */
  enabled: boolean;
}

/** The bounds of a price as they were typed, with a point as decimal separator. They are numbers only in requests. */
export type PriceRange = [from: string, to: string];

/** How one list of the market is filtered. An empty list of values restricts nothing. */
export interface MarketFiltersRecord {
  /** The highest age that can be chosen stands for every age above it. */
  ageRange: [number, number];
  averagePriceFilter: boolean;
  averagePriceRange: PriceRange;
  /** Stays empty for offers, where baseball shares football's choice. */
  baseballPlayingStatus: string[];
  baseballPositions: string[];
  baseballTeams: string[];
  basketballPlayingStatus: string[];
  basketballPositions: string[];
  basketballTeams: string[];
  /** By the floor price. */
  floorPriceFilter: boolean;
  floorPriceRange: PriceRange;
  currentPriceFilter: boolean;
  currentPriceRange: PriceRange;
  /** One status, or "all" once it was pressed again. */
  footballPlayingStatus: string[];
  footballPositions: string[];
  footballTeams: string[];
  /** The number of a coming football gameweek in which the player's club plays, or "0" for any. */
  gameweekFilterValue: string;
  /** By slug. */
  leagues: string[];
  /** Of the price ranges. */
  localCurrency: Currencies;
  scarcities: string[];
  // The second, third and first window: 15, 40 and 5 games; in basketball 40 games, the season and 10 games.
  scoreFiltersL15: ScoreFilterRecord;
  scoreFiltersL40: ScoreFilterRecord;
  scoreFiltersL5: ScoreFilterRecord;
  competitionsEligible: string[];
  sport: Sports;
  u23Only: boolean;
  /** Cheaper than the recent average. */
  underAverage: boolean;
  /** Auctions under the floor price, but offers at it. */
  underMp: boolean;
  /** Ids of the manager's own watchlists and of those that he follows. */
  watchlists: string[];
}
export interface OffersFiltersRecord extends MarketFiltersRecord {
  order: OngoingOffersSortOrders;
  seasons: string[];
}
export interface BundlesFiltersRecord extends MarketFiltersRecord {
  bundlePrice: boolean;
  bundlePriceRange: PriceRange;
}

/** Saved filters, as the server lists them. They are for football alone. */
export interface FiltersPresetRecord extends Record<PresetFlag, boolean> {
  name: string;
  /** Slugs joined by ", ". "all", empty or missing stands for no restriction. */
  leagues?: string;
  clubs?: string;
  // Bounds can be missing.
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
  // Whether the price filters of these names are on: by recent average, floor and current price
  | 'avg'
  | 'bmp'
  | 'current_price'
  | 'u23'
  | 'under_avg'
  | 'under_bmp';
