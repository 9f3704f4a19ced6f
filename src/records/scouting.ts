import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { LastGames } from '@/constants/filters';
import type { CardsSortOrders } from '@/constants/playerRankings';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { PriceRange } from './market';
import type { Availability, PlayerAverages, PlayerRecord } from './players';
import type { MarketPriceRecord, TradingAverageRecord } from './prices';
import type { TeamRecord } from './teams';

/** Over a window of games. */
export interface ScoreAverage {
  /** Without the games that he did not play; -1 for none. */
  AverageNoDnp: number;
  GamesPlayed: number;
}

/** One player that a search by filters has found. */
export interface PlayerFinderResultRecord {
  player?: PlayerRecord;
  team?: TeamRecord;
  availability_status?: Availability;
  scores_5?: ScoreAverage;
  scores_15?: ScoreAverage;
  scores_40?: ScoreAverage;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
  /** Of the scarcity that was asked for. A season split without a price is absent. */
  floorPrice?: Partial<Record<CardSeasonTypes, MarketPriceRecord & { Scarcity?: TradableUppercaseScarcities | '' }>>;
  // By scarcity. What he has no price for is absent, 0 or less.
  bmp_limited?: MarketPriceRecord;
  bmp_rare?: MarketPriceRecord;
  bmp_sr?: MarketPriceRecord;
  bmp_u?: MarketPriceRecord;
  /** Of football players alone; null without one. */
  nextGameLite?: { vexaloGwNumber: number; home: boolean; opponentCode: string; opponentLogo: string } | null;
}
export interface PlayerFinderAnswer {
  players?: PlayerFinderResultRecord[] | null;
}

/** A player who was found by his name, or looked at before. */
export interface PlayerWithTeamRecord {
  player: PlayerRecord;
  /** Absent for a player without a club. */
  team?: TeamRecord;
}
/** Those who have cards in the outside game, and the others. */
export interface PlayersFoundByNameAnswer {
  licensed_players?: PlayerWithTeamRecord[] | null;
  unlicensed_players?: PlayerWithTeamRecord[] | null;
}

/** A player or a club that the search has found while one types. */
export interface AutocompleteResultRecord {
  item_id: string;
  item_name: string;
  item_type?: AutocompleteSearchTypes;
  /** A player's picture, or a club's logo. */
  Picture?: string;
  /** Of players alone: the club. */
  TeamName?: string;
  TeamPictureUrl?: string;
  /** Absent for football. */
  sport?: Sports;
}

/** The finds, by type. */
export type AutocompleteAnswer = Partial<Record<AutocompleteSearchTypes, AutocompleteResultRecord[] | null>>;

/** A player whom many managers look at. */
export interface TrendingPlayerRecord {
  player: PlayerRecord;
  team?: TeamRecord & { League?: string };
  scores?: Partial<PlayerAverages>;
  availability_status?: Availability;
  is_favorite?: boolean;
  has_player_alerts?: boolean;
}

/** What players must have reached over one window of games. */
export interface ScoreAndParticipationRecord {
  enabled: boolean;
  scoreRange: [number, number];
  daRange: [number, number];
  aaRange: [number, number];
  /** Of 100 games. */
  gmsPlayed: [number, number];
  gmsStarted: [number, number];
}

/** By what the player finder searches. An empty list restricts nothing. */
export interface PlayerFinderFiltersRecord {
  sport: Sports;
  /** Whose prices are filtered by and shown. */
  scarcity: TradableUppercaseScarcities;
  /** Of both price ranges. */
  localCurrency: Currencies;
  ageRange: [number, number];
  u23Only: boolean;
  floorPriceFilterActivated: boolean;
  floorPriceRange: PriceRange;
  averagePriceFilterActivated: boolean;
  averagePriceRange: PriceRange;
  footballPositions: string[];
  basketballPositions: string[];
  baseballPositions: string[];
  footballPlayingStatus: string[];
  basketballPlayingStatus: string[];
  baseballPlayingStatus: string[];
  footballTeams: string[];
  basketballTeams: string[];
  baseballTeams: string[];
  availabilityStatuses: string[];
  leagues: string[];
  competitionsEligible: string[];
  gameweekFilterValue: string;
  watchlists: string[];
  scoreFiltersL5: ScoreAndParticipationRecord;
  scoreFiltersL15: ScoreAndParticipationRecord;
  scoreFiltersL40: ScoreAndParticipationRecord;
}

/** By what players are ranked, and how the ranking is shown. */
export interface PlayersRankingsFiltersRecord {
  sport: Sports;
  lastGames: LastGames;
  sortOrder: CardsSortOrders;
  position: string;
  league: string;
  /** In the last 15 games. For basketball it is the highest average of points in its place. */
  minimumGamesPlayed: number;
  u23Only: boolean;
  /** Only those in the manager's gallery. */
  myPlayerOnly: boolean;
  competitionsEligible: string[];
  gameweekFilterValue: string;
  scarcity: TradableUppercaseScarcities;
  currency: Currencies;
  /** Otherwise the average of the last sales. */
  displayFloorPrice: boolean;
  floorPriceActivated: boolean;
  floorPrice: PriceRange;
  hidePlayerPictures: boolean;
}

type Averages<Name extends string, Window extends string | number> = Partial<Record<`${Name}${Window}`, number>>;
/** One row of the players' ranking. Fields that end in 20 hold the 15-game window; -1 is no score. */
export interface PlayersRankingRecord
  extends
    Averages<'avg' | 'aa' | 'd' | 'l', 5 | 20 | 40>,
    Averages<'minutes' | 'fppm', '10' | '40' | 'Season'>,
    Averages<'points' | 'rebounds' | 'assists', 10 | 40>,
    Averages<'ip' | 'era' | 'fip' | 'apg' | 'woba' | 'bavg', '15' | '40' | 'season'> {
  player: PlayerRecord;
  team?: TeamRecord;
  availability_status?: Availability;
  avgseason?: number;
  last5Started?: number;
  last20Started?: number;
  last40Started?: number;
  cost?: number;
  // Floor prices and averages of limited, rare and super rare cards.
  bmpl?: MarketPriceRecord;
  bmp_r?: MarketPriceRecord;
  bmp_sr?: MarketPriceRecord;
  l_avg?: TradingAverageRecord;
  r_avg?: TradingAverageRecord;
  sr_avg?: TradingAverageRecord;
}
