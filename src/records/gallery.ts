import type { CardStatuses } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { TransactionDateTypeFilter } from '@/constants/gallery';
import type { TransactionTypes } from '@/constants/market';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import type { ManagerCardsSortOrders, RoasterPriceListSortId } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { CardRecord, DealerRecord } from './cards';
import type { FootballPlayerGameStatsRecord } from './games';
import type { Availability, PlayerRecord } from './players';
import type {
  CurrencyValues,
  MarketPriceRecord,
  PriceInfo,
  PastValuationRecord,
  PriceObject,
  TradingAverageRecord,
} from './prices';
import type { BasketballLineupCardRecord, FootballLineup } from './results';
import type { TeamRecord } from './teams';
import type { ManagerInfoAnswer } from './user';

/** A card that a manager has. */
export type OwnCardRecord = CardRecord & {
  /** How it came to him; missing or new for some cards. */
  LastStatus?: CardStatuses | 'Auction' | '';
};

interface CardOfManager {
  card: OwnCardRecord;
  /** What it cost. `details` is missing where nothing was paid. */
  card_last_move?: { details?: PriceObject | null } | null;
  /** The signed-in manager has price alerts on its player. */
  has_price_alerts?: boolean;
  /** Its player is in one of his watchlists. */
  favorited?: boolean;
}

export interface GalleryCardRecord extends CardOfManager {
  player: PlayerRecord;
  availability_status?: Availability;
  // Score averages over the short and the long window, and the games played in these; in basketball, the minutes.
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  /** The floor price. */
  bmp?: MarketPriceRecord;
  /** The average of the last sales. */
  r30?: TradingAverageRecord;
  /** Under which it is for sale. The amount is in ETH, whatever its name says. */
  offer?: { OfferId: string; ReceiveAmountInWei: number } | null;
  /** The rates for that amount, where they are not today's. */
  price_info?: PriceInfo | null;
}

/** A card that its manager offers for sale. */
export interface OnSaleCardRecord extends CardAndPlayer {
  player_status?: Availability;
  // As in `GalleryCardRecord`
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  // The floor price and the average of the last sales, as plain numbers in ETH; -1 for none
  bmp: number;
  r30: number;
  /** The amount is in ETH, whatever its name says. */
  offer: { ReceiveAmountInWei: number };
}
export interface CardsOnSaleRecord {
  offers?: OnSaleCardRecord[] | null;
  priceInfo?: PriceInfo;
}
export interface OnSaleFiltersRecord {
  sport: Sports;
}

/** By what a manager's cards are filtered. An empty list restricts nothing, and neither does "all" or "0" in one. */
export interface GalleryCardsFiltersRecord {
  sport: Sports;
  order: ManagerCardsSortOrders;
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  // One club, or "all"
  footballTeams: string[];
  basketballTeams: string[];
  baseballTeams: string[];
  /** For every sport but basketball. */
  footballPlayingStatus: string;
  basketballPlayingStatus: string;
  competitionsEligible: string[];
  gameweekFilterValue: string;
  /** By slug. */
  leagues: string[];
  /** One season, or "0" for all. */
  seasons: string[];
  watchlistsIds: string[];
  scarcities: string[];
  u23Only: boolean;
}

/** A manager's cards of one sport: how many there are of each scarcity, and what they are worth together. */
export interface CardsSplitRecord {
  sport: Sports;
  total_limited: number;
  total_rare: number;
  total_super_rare: number;
  total_unique: number;
  total_custom_series?: number;
  total_eth: number;
  total_eur: number;
  total_gbp: number;
  total_usd: number;
}

/** A card that stands out, by its picture. */
type CardPicture = Pick<CardRecord, 'TokenId' | 'PictureUrl'>;

/** What the overview of a gallery tells of its manager. Any part can be missing. */
export interface ManagerInfoRecord extends ManagerInfoAnswer {
  /** How many reward cards he has won, and how often he came first. */
  winning_pct?: { won_cards: number; victories: number };
  /** Those that have won the most rewards, the best first. */
  best_cards?: { card: CardPicture; won: number }[] | null;
  /** In how many lineups it was, of those in which it could have been. */
  most_used_card?: CardPicture & { total_picked: number; total_eligible: number };
  best_value_won_card?: {
    card: CardPicture;
    number_rewards: number;
    /** 0 when no card has won anything. */
    total_won: number;
    total_won_details?: CurrencyValues;
    /** In money alone. */
    part_details?: CurrencyValues;
  };
  /** The cards whose price rose most; an amount of 0 now stands for none. */
  rising_valuation?: {
    oneWeekCard?: CardPicture;
    oneWeekValuationNow: number;
    oneWeekValuationOldDetails?: CurrencyValues;
    oneWeekValuationNowDetails?: CurrencyValues;
    AllTimeCard?: CardPicture;
    AllTimeValuationNow: number;
    AllTimeValuationWhenOwnedDetails?: CurrencyValues;
    AllTimeValuationNowDetails?: CurrencyValues;
  };
}

/** How many cards a manager has won in a sport. */
export interface RewardsSplitRecord {
  sport: Sports;
  total_limited: number;
  total_rare: number;
  total_super_rare: number;
  total_unique: number;
  total_custom_series: number;
}

/** A manager's best lineups, by keys whose order is theirs, and the statistics of their players by gameweek and player. */
interface BestLineups<Lineup, Statistics> {
  lineups?: Record<string, Lineup>;
  stats?: Record<string, Record<string, Statistics>>;
}
export type BestFootballLineupsRecord = BestLineups<FootballLineup, FootballPlayerGameStatsRecord>;
export type BestBasketballLineupsRecord = BestLineups<BasketballLineupRecord, { playerId: string; score: number }>;

export interface BasketballLineupRecord {
  lineup: { lineupId: string; gwId: string; score: number; rank: number };
  competition?: { displayName: string; logo: string; paidRankLimit?: number };
  players?: BasketballLineupCardRecord[];
}

/** A card in the valuation of a manager's gallery. */
export interface RosterPriceRecord extends CardOfManager {
  player_name?: string;
  player_status?: Availability;
  real_time_valuation?: TradingAverageRecord;
  floor_price?: MarketPriceRecord;
  // How its worth has changed, in per cent: in ETH, and in money.
  yesterday_variation: number;
  last_week_variation: number;
  yesterday_variation_fiat: number;
  last_week_variation_fiat: number;
}

export interface RosterPriceFiltersRecord {
  sport: Sports;
  order: RoasterPriceListSortId;
  scarcities: string[];
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  /** By slug. */
  leagues: string[];
  // What the graph of their value shows.
  graphType: 'scarcity' | 'sport';
  graphScarcity: TradableUppercaseScarcities | 'all';
  graphSports: Sports;
}

/** A player who cannot play, with the manager's cards of him. */
export interface GalleryInjuryRecord {
  player: PlayerRecord;
  status?: Availability & {
    /** Why, in the words of the source. */
    description?: string;
    /** When he is expected back. Empty while nobody knows. */
    until?: string;
    origins?: string;
    updatedAt?: string;
  };
  cards?: CardRecord[];
}
export interface InjuriesFiltersRecord {
  sport: Sports;
  /** A coming gameweek of football in which his team plays. */
  gameweekFilterValue: string;
}

/** What a manager's cards are worth together, and were. */
export type RosterValuationRecord = Record<
  'total_price' | 'total_yesterday_price' | 'total_last_week_price',
  CurrencyValues
>;

/** What a manager's cards were worth on a day, by scarcity and by sport, in the currency that was asked for. */
export type RosterHistoryItemRecord = { date: string } & Record<
  `estimated_gallery_value_${'limited' | 'rare' | 'super_rare' | 'unique' | 'football' | 'basketball' | 'baseball'}`,
  number
>;
export interface RosterHistoryRecord {
  /** The oldest first. */
  items?: RosterHistoryItemRecord[];
}

export interface CardAndPlayer {
  card: CardRecord;
  player: PlayerRecord;
}
type Fiat = Record<'eur' | 'gbp' | 'usd', number>;

/** An auction that the manager has won. */
export interface AuctionWonRecord extends CardAndPlayer, Fiat {
  auction: { AuctionId: string; EndingDate?: string | null; EndingPrice: number };
}
/** A card that the manager has won with a lineup. */
export interface RewardReceivedRecord extends CardAndPlayer {
  TokenId: string;
  date: string;
  /** What the card was worth then, in ETH. */
  valuation_history?: { Valuation: number };
  UserTo?: string;
}
/** A card that was won, with what it was worth on that day and what such cards cost now. */
export interface RewardCardDetailsRecord {
  card: CardRecord;
  valueThen?: PastValuationRecord & { Date?: string };
  average?: TradingAverageRecord;
  floor?: MarketPriceRecord;
}
/** An offer that was accepted. What was sent and received is seen by whoever made it. */
export interface OfferConcludedRecord {
  offer: {
    OfferId: string;
    /** A card on sale for everybody. Otherwise one manager proposed a deal to another. */
    PublicOffer: boolean;
    AcceptationDate?: string | null;
    // Addresses on the outside game
    Taker?: string;
    Sender?: string;
    Receiver?: string;
  };
  manager_sending?: DealerRecord;
  manager_receiving?: DealerRecord;
  players_received?: CardAndPlayer[];
  players_sent?: CardAndPlayer[];
  // In ETH
  total_received_value: number;
  total_sent_value: number;
  received_amount_fiat?: Fiat;
  sent_amount_fiat?: Fiat;
}
/** A page of a manager's transactions. Instant buys come along, and neither count nor show. */
export interface GalleryTransactionsRecord {
  auctions?: AuctionWonRecord[];
  rewards?: RewardReceivedRecord[];
  offers?: OfferConcludedRecord[];
  instantBuys?: unknown[];
}

/** A transaction of any kind. */
export interface TransactionRecord {
  /** That of the auction or the offer; of a reward, the card's. */
  id: string;
  kind: typeof TransactionTypes.Auction | typeof TransactionTypes.Reward | typeof TransactionTypes.Offer;
  /** An ISO text; empty when it is not known. */
  date: string;
  /** Absent for a reward. */
  price?: CurrencyValues;
  // What follows is seen by whoever made the offer, in auctions and rewards by the manager.
  received: CardAndPlayer[];
  sent: CardAndPlayer[];
  isPriceReceived: boolean;
  isPublicOffer: boolean;
  sender?: DealerRecord;
  receiver?: DealerRecord;
  /** The address of the manager who accepted the offer. */
  takerId?: string;
}

export interface TransactionFiltersRecord {
  sport: Sports;
  /** "all", or a kind of transaction. */
  type: string;
  /** "all", or what was bought or sold. */
  buyType: string;
  scarcities: string[];
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  /** By slug; for football alone. */
  leagues: string[];
  dateType: TransactionDateTypeFilter;
  /** ISO texts. */
  dateRange: { start: string; end: string };
}

/** How much a card has served its manager. */
export interface GamingUtilityRecord extends CardAndPlayer {
  // How often it could have been picked, its player played and started; how often it was picked then, and its share
  // in per cent.
  eligible: number;
  picked: number;
  ratio: number;
  played: number;
  picked_played: number;
  picked_played_ratio: number;
  started: number;
  picked_started: number;
  picked_started_ratio: number;
  won_cards: number;
  // In ETH
  won_eth: number;
  total_eth_won: number;
  total_won: CurrencyValues;
}

/** A manager's cards of one club, scarcity and season. */
export interface CollectionRecord {
  teamId: string;
  team?: TeamRecord;
  scarcity: UppercaseScarcities;
  season: number;
  /** In per cent. */
  bonus: number;
  totalScore: number;
  /** How many of its cards the manager has. */
  cardsNb: number;
  totalCards: number;
  /** In per cent. */
  progress: number;
}

/** What a card counts for in its collection: the points for whatever holds, and 0 for the rest. */
export interface CardCollectionMetadataRecord {
  owner: number;
  /** He has had it for 90 days. */
  holding: number;
  /** Nobody had it before him. */
  firstOwner: number;
  specialEdition: number;
  firstSerialNumber: number;
  /** Its serial number is the player's shirt number. */
  shirtMatchingSerialNumber: number;
  /** In points. */
  total: number;
  /** An ISO text. */
  heldSince?: string;
}
export type CollectionCard = CardRecord & { player?: PlayerRecord; CardTeamId?: string };
/** A player of a collection. */
export interface CollectionEntryRecord {
  position: string;
  shirtNumber: number;
  /** Stands for him where the manager has none of his cards. */
  placeholderCard: CollectionCard;
  /** The manager's. */
  cards?: { card: CollectionCard; cardCollectionMetadata?: CardCollectionMetadataRecord }[];
}

type Positions = 'allCards' | 'goalkeepers' | 'defenders' | 'midfielders' | 'forwards';
export interface CollectionDetailRecord extends Partial<Record<Positions, CollectionEntryRecord[]>> {
  totalScore: number;
  /** The level that is reached, which is also the bonus in per cent. */
  bonus: number;
  /** The score of the next one. */
  nextLevel: number;
  /** How far it is to that, in per cent. */
  progress: number;
  totalCards: number;
  /** How many players the manager has, and how many of their cards. */
  players: number;
  ownedCards: number;
  // Of how many players he has a card that is so
  firstSerial: number;
  jerseyMint: number;
  onlyOwner: number;
  held: number;
  specialEdition: number;
}

/** A card of a player in a collection: the manager's, or one for sale. */
export interface PlayerCollectionCardRecord {
  card: CardRecord;
  /** Its id is empty for a card that is not for sale. The amount is in ETH, whatever its name says. */
  offer?: { OfferId: string; PublicOffer?: boolean; ReceiveAmountInWei?: number; EndingAt?: string } | null;
  /** Who sells it. */
  sender?: DealerRecord;
  cardCollectionMetadata?: CardCollectionMetadataRecord;
}
export interface PlayerCollectionCardsRecord {
  owned?: PlayerCollectionCardRecord[];
  notOwned?: PlayerCollectionCardRecord[];
  /** In points. */
  highestOwnedScore?: number;
}

/** The cheapest offer of each player in a collection, by his id. */
export interface CollectionOffersRecord {
  bmpOffers?: Record<string, { offer?: { AmountReference?: number; Currency?: Currencies } } | undefined>;
}
