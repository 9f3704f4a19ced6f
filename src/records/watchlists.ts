import type { Currencies } from '@/constants/currencies';
import type { PlayersInWatchlistsSortOrders, WatchlistsSortOrders } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { PriceRange, ScoreFilterRecord } from './market';
import type { PlayerRecord } from './players';
import type { TradingAverageRecord } from './prices';
import type { PlayerFinderResultRecord } from './scouting';

/** A list of players or of managers. */
export interface WatchlistRecord {
  id: string;
  name: string;
  privacy: WatchlistPrivacy;
  /** `Sports.Multi` for a list of managers. */
  sport: Sports;
  type: WatchlistTypes;
  /** A disabled list can only be deleted, or reactivated while the server allows another one. */
  enabled: boolean;
  // What the signed-in manager has to do with it.
  isOwned: boolean;
  isFollowed: boolean;
  isPinned: boolean;
  isDefault: boolean;
  nbFollowers?: number;
  nbItems?: number;
  owner: string;
  ownerDisplayName?: string;
  /** The owner's; empty for one without a picture. */
  pictureUrl: string;
  created: string;
  updated: string;
  /**
   * The players who are known to be in it, in the order in which that became known. No answer brings it: the app gathers
   * it, and it is absent until one player is known.
   */
  playersIds?: string[];
}

export interface FoundWatchlistsAnswer {
  items?: WatchlistRecord[] | null;
}
export interface UserWatchlistsAnswer {
  owned?: FoundWatchlistsAnswer;
  followed?: FoundWatchlistsAnswer;
}

interface Rights {
  /** One more list may be made or reactivated. */
  authorized: boolean;
  max: number;
  current: number;
}
/** How many lists of each type the server allows the manager. */
export type WatchlistCreationRights = Record<WatchlistTypes, Rights>;

/** What the community is searched for. */
export interface CommunityWatchlistsFiltersRecord {
  limit: number;
  order: WatchlistsSortOrders;
  searchQuery: string;
  sports: Sports[];
  types: WatchlistTypes[];
}

/** So many of a list's players belong together. Positions are called by their `name`, the others by the short one. */
interface PlayerGroup {
  name?: string;
  shortName?: string;
  amount: number;
}
export interface WatchlistCharacteristicsRecord {
  positions?: PlayerGroup[];
  competitions?: PlayerGroup[];
  ages?: PlayerGroup[];
}

export interface WatchlistAnswer {
  watchlist: WatchlistRecord;
  characteristics?: WatchlistCharacteristicsRecord;
}

/** A player as the search in a watchlist finds him. */
export interface WatchlistPlayerRecord extends PlayerFinderResultRecord {
  player: PlayerRecord & { InternationalTrip?: boolean };
  // The averages of the last sales, by scarcity.
  real_time_limited?: TradingAverageRecord;
  real_time_rare?: TradingAverageRecord;
  real_time_super_rare?: TradingAverageRecord;
  real_time_unique?: TradingAverageRecord;
}

export interface WatchlistPlayersAnswer {
  players?: WatchlistPlayerRecord[] | null;
}

/** Which players of a watchlist its page shows. An empty list restricts nothing. */
export interface PlayersInWatchlistFiltersRecord {
  sortBy: PlayersInWatchlistsSortOrders;
  scarcities: string[];
  footballPositions: string[];
  baseballPositions: string[];
  basketballPositions: string[];
  /** One status, or "all". */
  playingStatus: string;
  /** By slug. */
  leagues: string[];
  footballTeams: string[];
  basketballTeams: string[];
  baseballTeams: string[];
  /** The number of a coming football gameweek in which the player's club plays, or "0" for any. */
  gameweekFilterValue: string;
  /** The highest age that can be chosen stands for every age above it. */
  ageRange: [number, number];
  u23Only: boolean;
  floorPriceFilterActivated: boolean;
  floorPriceRange: PriceRange;
  averagePriceFilterActivated: boolean;
  averagePriceRange: PriceRange;
  /** Of both price ranges. */
  localCurrency: Currencies;
  scoreFiltersL5: ScoreFilterRecord;
  scoreFiltersL15: ScoreFilterRecord;
  scoreFiltersL40: ScoreFilterRecord;
}

/** One of the manager's own lists, as a player's choice of lists shows it. */
export interface PlayerWatchlistLinkRecord extends Pick<
  WatchlistRecord,
  'id' | 'name' | 'privacy' | 'sport' | 'nbItems'
> {
  /** The player is in it. */
  isItemInWatchlist: boolean;
}

export interface FavoritePlayerRecord {
  /** The player's. */
  id: string;
  /** He is in one of the manager's watchlists. Absent when the last answer that named him didn't tell. */
  isFavorite?: boolean;
}
