import type { CardStatuses } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { TransactionDateTypeFilter } from '@/constants/gallery';
import type { TransactionTypes } from '@/constants/market';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import type { ManagerCardsSortOrders, RoasterPriceListSortId } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { CardRecord, TraderRecord } from './cards';
import type { FootballPlayerGameStatsRecord } from './games';
import type { PlayerAvailabilityRecord, PlayerRecord } from './players';
import type {
  CurrencyValues,
  MarketPriceRecord,
  EthExchangeRates,
  PastValuationRecord,
  MultiCurrencyPrice,
  TradingAverageRecord,
} from './prices';
import type { BasketballLineupCardRecord, FootballLineup } from './results';
import type { TeamRecord } from './teams';
import type { ManagerInfoResponse } from './user';

export type AcquiredCardRecord = CardRecord & {
  /** How the current owner got the card. Missing for some cards, and can be a value that the app doesn't know. */
  LastStatus?: CardStatuses | 'Auction' | '';
};

interface ManagerCard {
  card: AcquiredCardRecord;
  /** What the manager paid for the card. `details` is missing if they paid no money. */
  card_last_move?: { details?: MultiCurrencyPrice | null } | null;
  /** Whether the user has price alerts for the card's player. */
  has_price_alerts?: boolean;
  /** Whether the card's player is in one of the user's watchlists. */
  favorited?: boolean;
}

export interface GalleryCardRecord extends ManagerCard {
  player: PlayerRecord;
  availability_status?: PlayerAvailabilityRecord;
  // `avg5` and `avg20` are average scores over the last 5 and 15 games (10 and 40 in basketball). `l5` and `l20` are
  // the number of these games that the player took part in or, in basketball, their minutes per game.
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  /** Floor price. */
  bmp?: MarketPriceRecord;
  /** Average price of recent sales. */
  r30?: TradingAverageRecord;
  /** The active offer to sell the card. Despite its name, `ReceiveAmountInWei` is in ETH. */
  offer?: { OfferId: string; ReceiveAmountInWei: number } | null;
  /** Exchange rates for the offer's price. Defaults to the current rates. */
  price_info?: EthExchangeRates | null;
}

/** A card that a manager has put up for sale. */
export interface OnSaleCardRecord extends CardAndPlayer {
  player_status?: PlayerAvailabilityRecord;
  // Same as in `GalleryCardRecord`
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  // Floor price and average price of recent sales, in ETH. 0 or -1 if there is none.
  bmp: number;
  r30: number;
  /** Despite its name, `ReceiveAmountInWei` is in ETH. */
  offer: { ReceiveAmountInWei: number };
}
export interface CardsOnSaleResponse {
  offers?: OnSaleCardRecord[] | null;
  priceInfo?: EthExchangeRates;
}
export interface OnSaleFiltersRecord {
  sport: Sports;
}

/** Filters for a manager's cards. Empty lists and the values "all" and "0" match all cards. */
export interface GalleryCardsFiltersRecord {
  sport: Sports;
  order: ManagerCardsSortOrders;
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  // Each list contains a single club or "all".
  footballTeams: string[];
  basketballTeams: string[];
  baseballTeams: string[];
  /** Applies to all sports except basketball. */
  footballPlayingStatus: string;
  basketballPlayingStatus: string;
  competitionsEligible: string[];
  gameweekFilterValue: string;
  /** League slugs. */
  leagues: string[];
  /** Contains a single season, or "0" for all. */
  seasons: string[];
  watchlistsIds: string[];
  scarcities: string[];
  u23Only: boolean;
}

/** Number of a manager's cards in one sport by scarcity, and their total value. */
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

type CardPicture = Pick<CardRecord, 'TokenId' | 'PictureUrl'>;

/** Stats for the overview page of a manager's gallery. Any of them can be missing. */
export interface ManagerInfoRecord extends ManagerInfoResponse {
  /** Number of reward cards won, and number of first places. Despite the name, these aren't percentages. */
  winning_pct?: { won_cards: number; victories: number };
  /** Cards that have won the most rewards, starting with the best. */
  best_cards?: { card: CardPicture; won: number }[] | null;
  /**
   * `total_picked` is how often the card was picked for a lineup, and `total_eligible` how often it could have been.
   */
  most_used_card?: CardPicture & { total_picked: number; total_eligible: number };
  best_value_won_card?: {
    card: CardPicture;
    number_rewards: number;
    /** 0 if no card has won anything. */
    total_won: number;
    total_won_details?: CurrencyValues;
    /** Money that the card has won, without the value of reward cards. */
    part_details?: CurrencyValues;
  };
  /**
   * The card whose value has risen the most in the last week, and the card whose value has risen the most since the
   * manager got it. If the current value is 0, there is no such card.
   */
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

/** Number of cards that a manager has won in one sport, by scarcity. */
export interface RewardsSplitRecord {
  sport: Sports;
  total_limited: number;
  total_rare: number;
  total_super_rare: number;
  total_unique: number;
  total_custom_series: number;
}

/** A manager's best lineups in display order, and player statistics by gameweek and player. */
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

/** A card, its current value, and how that value has changed. */
export interface RosterPriceRecord extends ManagerCard {
  player_name?: string;
  player_status?: PlayerAvailabilityRecord;
  real_time_valuation?: TradingAverageRecord;
  floor_price?: MarketPriceRecord;
  // Change of the card's value in percent, calculated in ETH and in fiat currency.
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
  /** League slugs. */
  leagues: string[];
  // Settings of the graph that shows the value of the cards over time.
  graphType: 'scarcity' | 'sport';
  graphScarcity: TradableUppercaseScarcities | 'all';
  graphSports: Sports;
}

/** An unavailable player, and the cards of this player that the manager owns. */
export interface GalleryInjuryRecord {
  player: PlayerRecord;
  status?: PlayerAvailabilityRecord & {
    /** Why the player is unavailable, in the words of the source. */
    description?: string;
    /** When the player is expected to return. Empty if unknown. */
    until?: string;
    origins?: string;
    updatedAt?: string;
  };
  cards?: CardRecord[];
}
export interface InjuriesFiltersRecord {
  sport: Sports;
  /** Number of an upcoming football gameweek, or "0" if none is selected. */
  gameweekFilterValue: string;
}

/** Total value of a manager's cards that match the filters, now, yesterday and a week ago. */
export type RosterValuationRecord = Record<
  'total_price' | 'total_yesterday_price' | 'total_last_week_price',
  CurrencyValues
>;

/** Value of a manager's cards on one day by scarcity and by sport, in the requested currency. */
export type RosterHistoryItemRecord = { date: string } & Record<
  `estimated_gallery_value_${'limited' | 'rare' | 'super_rare' | 'unique' | 'football' | 'basketball' | 'baseball'}`,
  number
>;
export interface RosterHistoryRecord {
  /** Oldest first. */
  items?: RosterHistoryItemRecord[];
}

export interface CardAndPlayer {
  card: CardRecord;
  player: PlayerRecord;
}
type Fiat = Record<'eur' | 'gbp' | 'usd', number>;

export interface WonAuctionRecord extends CardAndPlayer, Fiat {
  auction: { AuctionId: string; EndingDate?: string | null; EndingPrice: number };
}
/** A card that a manager won with a lineup. */
export interface ReceivedRewardRecord extends CardAndPlayer {
  TokenId: string;
  date: string;
  /** The card's value when it was won, in ETH. */
  valuation_history?: { Valuation: number };
  UserTo?: string;
}
/** A reward card with its value on the day it was won, and the current prices of comparable cards. */
export interface RewardCardDetailsRecord {
  card: CardRecord;
  valueThen?: PastValuationRecord & { Date?: string };
  average?: TradingAverageRecord;
  floor?: MarketPriceRecord;
}
/** An accepted offer. "Sent" and "received" are from the perspective of the manager who made the offer. */
export interface AcceptedOfferRecord {
  offer: {
    OfferId: string;
    /** `true` if any manager could buy the card, `false` if the offer was made to a single manager. */
    PublicOffer: boolean;
    AcceptationDate?: string | null;
    // The managers' addresses on Vexalo.
    Taker?: string;
    Sender?: string;
    Receiver?: string;
  };
  manager_sending?: TraderRecord;
  manager_receiving?: TraderRecord;
  players_received?: CardAndPlayer[];
  players_sent?: CardAndPlayer[];
  // Amounts of money in ETH.
  total_received_value: number;
  total_sent_value: number;
  received_amount_fiat?: Fiat;
  sent_amount_fiat?: Fiat;
}
/**
 * One page of a manager's transactions. The server also sends instant buys, but they don't count toward the page size
 * and aren't shown.
 */
export interface GalleryTransactionsRecord {
  auctions?: WonAuctionRecord[];
  rewards?: ReceivedRewardRecord[];
  offers?: AcceptedOfferRecord[];
  instantBuys?: unknown[];
}

/** Common format for auctions, rewards and offers. */
export interface TransactionRecord {
  /** Id of the auction or offer. For a reward, the card's id. */
  id: string;
  kind: typeof TransactionTypes.Auction | typeof TransactionTypes.Reward | typeof TransactionTypes.Offer;
  /** ISO string. Empty if the date is unknown. */
  date: string;
  /** `undefined` for rewards. */
  price?: CurrencyValues;
  // The fields below are from the perspective of the manager who made the offer or, for auctions and rewards, who won
  // the card.
  received: CardAndPlayer[];
  sent: CardAndPlayer[];
  isPriceReceived: boolean;
  isPublicOffer: boolean;
  sender?: TraderRecord;
  receiver?: TraderRecord;
  /** Address of the manager who accepted the offer. */
  takerId?: string;
}

export interface TransactionFiltersRecord {
  sport: Sports;
  /** "all" or a transaction type. */
  type: string;
  /** "all", "buys", "buys_no_rewards" or "sales". */
  buyType: string;
  scarcities: string[];
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  /** League slugs. Football only. */
  leagues: string[];
  dateType: TransactionDateTypeFilter;
  /** ISO strings. */
  dateRange: { start: string; end: string };
}

/** How often a manager has used a card, and what the card has won. */
export interface GamingUtilityRecord extends CardAndPlayer {
  // `eligible` is how often the card could be picked, `played` how often its player played, and `started` how often
  // they started. For each of the three, a `picked` field counts how often the card was then picked, and a `ratio`
  // field is the percentage.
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
  // `won_eth` is the ETH that the card has won. `total_eth_won` and `total_won` also include the value of the cards
  // won.
  won_eth: number;
  total_eth_won: number;
  total_won: CurrencyValues;
}

/** A manager's cards of the same club, scarcity and season. */
export interface CollectionRecord {
  teamId: string;
  team?: TeamRecord;
  scarcity: UppercaseScarcities;
  season: number;
  /** Bonus for the cards in the collection, in percent. */
  bonus: number;
  totalScore: number;
  /**
   * `cardsNb` is the number of cards that the manager owns in the collection, and `totalCards` is the number of players
   * in it.
   */
  cardsNb: number;
  totalCards: number;
  /** Progress toward the next level, in percent. */
  progress: number;
}

/** Points that a card adds to its collection, by reason. 0 for reasons that don't apply. */
export interface CardCollectionMetadataRecord {
  owner: number;
  /** For owning the card for at least 90 days. */
  holding: number;
  /** For being the card's first owner. */
  firstOwner: number;
  specialEdition: number;
  firstSerialNumber: number;
  /** For a serial number that matches the player's shirt number. */
  shirtMatchingSerialNumber: number;
  total: number;
  /** ISO string. */
  heldSince?: string;
}
export type CollectionCard = CardRecord & { player?: PlayerRecord; CardTeamId?: string };
/** A player in a collection, and the cards of this player that the manager owns. */
export interface CollectionPlayerRecord {
  position: string;
  shirtNumber: number;
  /** Shown if the manager has no card of the player. */
  placeholderCard: CollectionCard;
  cards?: { card: CollectionCard; cardCollectionMetadata?: CardCollectionMetadataRecord }[];
}

type PositionGroup = 'allCards' | 'goalkeepers' | 'defenders' | 'midfielders' | 'forwards';
export interface CollectionDetailRecord extends Partial<Record<PositionGroup, CollectionPlayerRecord[]>> {
  totalScore?: number;
  /** Level that the collection has reached. This is also the bonus in percent. */
  bonus?: number;
  /** Score needed for the next level. */
  nextLevel?: number;
  /** Progress toward the next level, in percent. */
  progress?: number;
  totalCards: number;
  /**
   * `players` is the number of players of whom the manager has a card, and `ownedCards` is the total number of these
   * cards.
   */
  players: number;
  ownedCards: number;
  // Each field counts the players of whom the manager has a card with this attribute.
  firstSerial: number;
  jerseyMint: number;
  onlyOwner: number;
  held: number;
  specialEdition: number;
}

/** A card of a player in a collection, either owned by the manager or for sale. */
export interface PlayerCollectionCardRecord {
  card: CardRecord;
  /** `OfferId` is empty if the card isn't for sale. Despite its name, `ReceiveAmountInWei` is in ETH. */
  offer?: { OfferId: string; PublicOffer?: boolean; ReceiveAmountInWei?: number; EndingAt?: string } | null;
  /** The seller. */
  sender?: TraderRecord;
  cardCollectionMetadata?: CardCollectionMetadataRecord;
}
export interface PlayerCollectionCardsRecord {
  owned?: PlayerCollectionCardRecord[];
  notOwned?: PlayerCollectionCardRecord[];
  /** Points of the manager's best card of the player. */
  highestOwnedScore?: number;
}

/** The cheapest offer for each player in a collection, by player id. */
export interface CollectionOffersRecord {
  bmpOffers?: Record<string, { offer?: { AmountReference?: number; Currency?: Currencies } } | undefined>;
}
