import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { LastGames } from '@/constants/filters';
import type { CardsSortOrders } from '@/constants/playerRankings';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { PriceRange } from './market';
import type { PlayerAvailabilityRecord, PlayerAverages, PlayerRecord } from './players';
import type { MarketPriceRecord, TradingAverageRecord } from './prices';
import type { TeamRecord } from './teams';

/** Averages over a number of recent games. */
export interface ScoreAverage {
  /** Average score, excluding games that the player missed. -1 if there is none. */
  AverageNoDnp: number;
  /** In basketball, the average number of minutes per game. */
  GamesPlayed: number;
}

/** A player in the player finder's results or in a list of similar players. */
export interface PlayerFinderResultRecord {
  player?: PlayerRecord;
  team?: TeamRecord;
  availability_status?: PlayerAvailabilityRecord;
  scores_5?: ScoreAverage;
  scores_15?: ScoreAverage;
  scores_40?: ScoreAverage;
  /** Whether the user has price alerts for the player. */
  has_price_alerts?: boolean;
  /** Whether the player is in one of the user's watchlists. */
  favorite?: boolean;
  /** Floor prices for the requested scarcity, keyed by season type. Season types without a price are missing. */
  floorPrice?: Partial<Record<CardSeasonTypes, MarketPriceRecord & { Scarcity?: TradableUppercaseScarcities | '' }>>;
  // Floor prices by scarcity. Missing, 0 or negative if there is no price.
  bmp_limited?: MarketPriceRecord;
  bmp_rare?: MarketPriceRecord;
  bmp_sr?: MarketPriceRecord;
  bmp_u?: MarketPriceRecord;
  /** Only set for football players. `null` if there is no upcoming game. */
  nextGameLite?: { vexaloGwNumber: number; home: boolean; opponentCode: string; opponentLogo: string } | null;
}
export interface PlayerFinderResponse {
  players?: PlayerFinderResultRecord[] | null;
}

/** A player found by name or viewed recently. */
export interface PlayerWithTeamRecord {
  player: PlayerRecord;
  /** Missing if the player has no club. */
  team?: TeamRecord;
}
/** Players found by name. Only licensed players have cards on Vexalo. */
export interface PlayerNameSearchResponse {
  licensed_players?: PlayerWithTeamRecord[] | null;
  unlicensed_players?: PlayerWithTeamRecord[] | null;
}

/** Player, club or manager that matches the text that the user has typed so far. */
export interface AutocompleteResultRecord {
  item_id: string;
  item_name: string;
  item_type?: AutocompleteSearchTypes;
  /** Picture of the player or manager, or logo of the club. */
  Picture?: string;
  /** Name of the player's or manager's club. Missing for clubs. */
  TeamName?: string;
  TeamPictureUrl?: string;
  /** Missing for managers. */
  sport?: Sports;
}

/** Search results by type. */
export type AutocompleteResponse = Partial<Record<AutocompleteSearchTypes, AutocompleteResultRecord[] | null>>;

/** A player whom many managers are looking at. */
export interface TrendingPlayerRecord {
  player: PlayerRecord;
  team?: TeamRecord & { League?: string };
  scores?: Partial<PlayerAverages>;
  availability_status?: PlayerAvailabilityRecord;
  is_favorite?: boolean;
  has_player_alerts?: boolean;
}

/** Filters for a player's scores and participation over a number of recent games. */
export interface ScoreAndParticipationFilter {
  enabled: boolean;
  scoreRange: [number, number];
  daRange: [number, number];
  aaRange: [number, number];
  /** Percentages of games played and games started. */
  gmsPlayed: [number, number];
  gmsStarted: [number, number];
}

/** Filters of the player finder. An empty array means no restriction. */
export interface PlayerFinderFiltersRecord {
  sport: Sports;
  /** Scarcity whose prices are filtered and shown. */
  scarcity: TradableUppercaseScarcities;
  /** Currency of both price ranges. */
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
  scoreFiltersL5: ScoreAndParticipationFilter;
  scoreFiltersL15: ScoreAndParticipationFilter;
  scoreFiltersL40: ScoreAndParticipationFilter;
}

/** Filters, sort order and display options of the player rankings. */
export interface PlayersRankingsFiltersRecord {
  sport: Sports;
  lastGames: LastGames;
  sortOrder: CardsSortOrders;
  position: string;
  league: string;
  /**
   * Minimum number of games that the player has played out of the last 15. In basketball, despite its name, the maximum
   * average score.
   */
  minimumGamesPlayed: number;
  u23Only: boolean;
  /** Only players in the user's gallery. */
  myPlayerOnly: boolean;
  competitionsEligible: string[];
  gameweekFilterValue: string;
  scarcity: TradableUppercaseScarcities;
  currency: Currencies;
  /** If `false`, the average price of the latest sales is shown instead. */
  displayFloorPrice: boolean;
  floorPriceActivated: boolean;
  floorPrice: PriceRange;
  hidePlayerPictures: boolean;
}

type AverageFields<Stat extends string, Suffix extends string | number> = Partial<Record<`${Stat}${Suffix}`, number>>;
/**
 * Row of the player rankings. Fields ending in 20 cover the last 15 games. In basketball, `avg5` covers the last 10. -1
 * means that there is no value.
 */
export interface PlayersRankingRecord
  extends
    AverageFields<'avg' | 'aa' | 'd' | 'l', 5 | 20 | 40>,
    AverageFields<'minutes' | 'fppm', '10' | '40' | 'Season'>,
    AverageFields<'points' | 'rebounds' | 'assists', 10 | 40>,
    AverageFields<'ip' | 'era' | 'fip' | 'apg' | 'woba' | 'bavg', '15' | '40' | 'season'> {
  player: PlayerRecord;
  team?: TeamRecord;
  availability_status?: PlayerAvailabilityRecord;
  avgseason?: number;
  last5Started?: number;
  last20Started?: number;
  last40Started?: number;
  cost?: number;
  // Floor prices and average sale prices of limited, rare and super rare cards.
  bmpl?: MarketPriceRecord;
  bmp_r?: MarketPriceRecord;
  bmp_sr?: MarketPriceRecord;
  l_avg?: TradingAverageRecord;
  r_avg?: TradingAverageRecord;
  sr_avg?: TradingAverageRecord;
}
