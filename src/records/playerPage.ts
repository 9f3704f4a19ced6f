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

/** A player page that is open. What was not chosen on it is null: the manager's own choice then holds. */
export interface PlayerStatsPageRecord {
  /** The key of its route. */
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
  /** While others are asked for, those that came last are still shown. */
  liveMarketState: LoadingStates;

  /** Null until they are known. */
  nextGames: PlayerNextGamesRecord | null;

  /** The whole last answer; null until there is one. */
  vx5Scores: PlayerDetailedStatsRecord | null;
  vx5ScoreFilters: VX5ScoreFiltersRecord;
  /** What the filters offer: all that any answer had scores of. */
  vx5ScoreChoices: Record<'competitions' | 'teams', Option[]> & { all_positions: { value: string }[] };
  /** The period that is pressed. That of the filters follows when its scores are there. */
  vx5ScoreGraphSelectedTimeFrameBox: VX5ScorePeriods;
  vx5ScoreLoading: boolean;
  vx5ScoreRefreshing: boolean;
}

/** Which games the scores are of. "all" and an empty text or list restrict nothing. */
export interface VX5ScoreFiltersRecord {
  inGameStatuses: InGameStatuses[];
  period: VX5ScorePeriods;
  /** The position that the scores are computed for. */
  position: string | null;
  selectedCompetition: string;
  selectedFieldPosition: string;
  selectedTeam: string;
  gameLocation: GameLocation;
}

/** A point of the score graph. */
export interface ScorePointRecord {
  /** The gameweek's number. */
  x: number;
  y: number | null;
  /** "NA" keeps the point off the graph. */
  GwNumber: number | 'NA';
  vexaloGwNumber?: number;
  Played: boolean;
  game: Pick<GameRow, 'GameTime'>;
}

/** A player's scores in the games that were asked for. */
export interface PlayerDetailedStatsRecord {
  stats?: PlayerScoreRecord[] | null;
  stat_chart?: ScorePointRecord[] | null;
  competitions?: Option[] | null;
  teams?: Option[] | null;
  all_positions?: { value: string }[] | null;
  /** How many scores fall into each range. */
  score_chart?: { label: string; count: number }[] | null;
  /** Totals, by names that differ from sport to sport. */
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
  /** In the form of the player's sport. */
  stats: object;
  gw_number: number;
  vexaloGwNumber?: number;
  gwStart?: string;
  gwEnd?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

type Range = [from: number, to: number];
/** Whom the search for similar players takes. Only the ranges of `averageFilter` count. */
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

/** What a player plays next, the first game first. */
export interface PlayerNextGamesRecord {
  games?: PlayerNextGameRow[] | null;
}
export interface PlayerNextGameRow {
  game: GameRow;
  /** His team plays at home. */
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

/** One of a player's cards that is on sale. Prices are in ETH, but for the three currencies. */
export interface LiveMarketTransactionRecord {
  item_id: number;
  item_type: TransactionTypes;
  ending_date: string;
  price: number;
  eur: number;
  usd: number;
  gbp: number;
  card: CardRecord;
  /** What the card's power will be for its buyer. */
  adjustedPowerAfterBuy?: { Power: number };
  /** What such cards cost of late. */
  real_time_player_average_split?: { Average: number; Split: CardSeasonTypes; ValuationOrigin?: string };
  best_market_price_split?: { Price: number };
  /** Of offers alone. */
  sender?: { Nickname: string };
  currenciesAccepted?: CurrenciesAccepted;
}

/** What is written about a player, in English alone. */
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
  /** "GTD", "OUT" or "OFS"; empty for news of another kind. */
  Status: string;
  /** Empty when nobody knows. */
  ReturnDate?: string;
}

export interface LiveMarketAnswer {
  cards?: LiveMarketTransactionRecord[] | null;
}
