import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { LoadingStates } from '@/constants/filters';
import type { MatchupDifficulties } from '@/constants/games';
import type { CurrenciesAccepted, TransactionTypes } from '@/constants/market';
import type {
  AverageFilter,
  GameLocation,
  InGameStatuses,
  TradesSelected,
  VX5ScorePeriods,
} from '@/constants/playerPage';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { CardRecord } from './cards';
import type { GameRow } from './games';

interface Option {
  name: string;
  value: string;
}

/** State of an open player page. If a scarcity or currency is `null`, the user's preferred one is used. */
export interface PlayerStatsPageRecord {
  /** Key of the page's navigation route. */
  id: string;
  playerId: string;
  sport: Sports;

  overviewCardScarcity: TradableUppercaseScarcities | null;
  priceCurrency: Currencies | null;
  priceScarcity: TradableUppercaseScarcities | null;

  marketCurrency: Currencies | null;
  marketScarcity: TradableUppercaseScarcities | null;
  liveTransactions: LiveMarketTransactionRecord[];
  liveTransactionsDisplayed: TradesSelected;
  /** Stays fulfilled during a refresh so that the previous transactions remain visible. */
  liveMarketState: LoadingStates;

  /** `null` until they are fetched. */
  nextGames: PlayerNextGamesRecord | null;

  /** The player's scores from the latest response, or `null` if there is none. */
  vx5Scores: PlayerDetailedStatsRecord | null;
  vx5ScoreFilters: VX5ScoreFiltersRecord;
  /** Filter options, merged from all responses so far. */
  vx5ScoreChoices: Record<'competitions' | 'teams', Option[]> & { all_positions: { value: string }[] };
  /**
   * Period that the user has selected. `vx5ScoreFilters.period` is only updated once the request for the new period
   * ends.
   */
  vx5ScoreGraphSelectedTimeFrameBox: VX5ScorePeriods;
  vx5ScoreLoading: boolean;
  vx5ScoreRefreshing: boolean;
  /** Whether the filters have changed since the scores arrived. If so, a failed request removes the scores. */
  areVX5ScoresOutdated: boolean;
}

/** Filters for a player's scores. "all", an empty string and an empty array mean no restriction. */
export interface VX5ScoreFiltersRecord {
  inGameStatuses: InGameStatuses[];
  period: VX5ScorePeriods;
  /** Position that the scores are calculated for. */
  position: string | null;
  selectedCompetition: string;
  selectedFieldPosition: string;
  selectedTeam: string;
  gameLocation: GameLocation;
}

/** Point on the score graph. */
export interface ScorePointRecord {
  /** Gameweek number. */
  x: number;
  y: number | null;
  /** Gameweek number, or "NA" for points that the graph leaves out. */
  GwNumber: number | 'NA';
  vexaloGwNumber?: number;
  Played: boolean;
  game: Pick<GameRow, 'GameTime'>;
}

/** A player's scores in the requested games. */
export interface PlayerDetailedStatsRecord {
  stats?: PlayerScoreRecord[] | null;
  stat_chart?: ScorePointRecord[] | null;
  competitions?: Option[] | null;
  teams?: Option[] | null;
  all_positions?: { value: string }[] | null;
  /** Number of games in each score range, and of missed games ("DNP"). */
  score_chart?: { label: string; count: number }[] | null;
  /** The player's stats, as totals in football and averages in basketball. The keys depend on the sport. */
  decisive_actions?: Record<string, number> | null;
  games_played?: number;
  games_started?: number;
  games_on_bench?: number;
  not_on_game_sheets?: number;
  average_no_dnp?: number;
  decisive_average?: number;
  all_around_average?: number;
  minutes_per_game?: number;
}
export interface PlayerScoreRecord {
  game: GameRow;
  /** The fields depend on the player's sport. */
  stats: object;
  gw_number: number;
  vexaloGwNumber?: number;
  gwStart?: string;
  gwEnd?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

type Range = [from: number, to: number];
/**
 * Filters for finding similar players. Of the ranges for 5, 15 and 40 games, only those selected by `averageFilter`
 * apply.
 */
export interface SimilarPlayersFiltersRecord {
  age: Range;
  averageFilter: AverageFilter;
  league: string;
  position: string;
  gamesPlayed5: Range;
  gamesPlayed15: Range;
  gamesPlayed40: Range;
  qb5Range: Range;
  qb15Range: Range;
  qb40Range: Range;
}

/** A player's upcoming games, earliest first. */
export interface PlayerNextGamesRecord {
  games?: PlayerNextGameRow[] | null;
}
export interface PlayerNextGameRow {
  game: GameRow;
  /** Whether the player's team plays at home. */
  home: boolean;
  gw_number?: number;
  matchup_label?: MatchupDifficulties;
  matchup_score?: number;
  current_id?: string;
  current_logo?: string;
  current_name?: string;
  opponent_id?: string;
  opponent_logo?: string;
  opponent_name?: string;
  compCountryPictureUrl?: string;
}

/** One of the player's cards that are for sale. Prices are in ETH, except `eur`, `usd` and `gbp`. */
export interface LiveMarketTransactionRecord {
  item_id: number;
  item_type: TransactionTypes;
  ending_date: string;
  price: number;
  eur: number;
  usd: number;
  gbp: number;
  card: CardRecord;
  /** Power that the card will have for its buyer. */
  adjustedPowerAfterBuy?: { Power: number };
  /** Recent average price of the player's cards with the same scarcity and season type. */
  real_time_player_average_split?: { Average: number; Split: CardSeasonTypes; ValuationOrigin?: string };
  best_market_price_split?: { Price: number };
  /** Seller of the card. Only used for offers. */
  sender?: { Nickname: string };
  currenciesAccepted?: CurrenciesAccepted;
}

/** News about a player. Only available in English. */
export interface PlayerNewsRecord {
  news: {
    Headline?: string;
    DateTime?: string;
    Notes?: string;
    Analysis?: string;
    Injury?: PlayerInjuryRecord | null;
  };
}
export interface PlayerInjuryRecord {
  /** "GTD", "OUT" or "OFS". Empty if the news isn't about an injury. */
  Status: string;
  /** Empty if unknown. */
  ReturnDate?: string;
}

export interface LiveMarketResponse {
  cards?: LiveMarketTransactionRecord[] | null;
}
