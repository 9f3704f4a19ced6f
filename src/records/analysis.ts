import type {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
} from '@/constants/analysis';
import type { PickScoreGroups } from '@/constants/games';
import type { FootballPositions } from '@/constants/positions';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { FootballPlayerGameStatsRecord, GameRow, NoGame, LineupOfPlayerRecord, PlayerInLists } from './games';
import type { OpponentScoreRecord, PickScoreRadar, ProjectedLineupRecord } from './lineupBuilder';
import type { Availability } from './players';
import type { MarketPriceRecord, TradingAverageRecord } from './prices';
import type { TeamRecord } from './teams';

/** A player of a football gameweek with his score. */
export interface GameweekPerformerRecord {
  player: PlayerInLists;
  playerStatus?: Availability;
  team?: TeamRecord;
  stats: FootballPlayerGameStatsRecord;
  game: GameRow;
  /** The manager's lineups that hold him. */
  lineups?: LineupOfPlayerRecord[];
  home_display_name?: string;
  away_display_name?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

interface GameOfPlayer {
  game: GameRow;
  home_team_id?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

/** How much a player has done for those who entered him in a tournament. */
export interface ImpactPlayerAnswer {
  player: PlayerInLists;
  playerStatus?: Availability;
  playerTeamLogo?: string;
  game: Omit<GameOfPlayer, 'game'> & { game: GameRow | NoGame };
  game_stats?: { stats?: FootballPlayerGameStatsRecord };
  /** How many cards of each scarcity were entered. */
  counts?: { scarcity: UppercaseScarcities; count: number }[];
  impactScore: number;
}
/** One for each player, gameweek and tournament. */
export interface ImpactPlayerRecord extends ImpactPlayerAnswer {
  id: string;
  /** When it came, an ISO text. */
  answeredAt?: string;
}
export type ImpactPlayersFilters = typeof DEFAULT_IMPACT_PLAYERS_FILTERS;

/** What a club can expect of a game. */
export interface MatchupAnswer {
  game: GameOfPlayer;
  team: TeamRecord;
  opp_team: TeamRecord;
  // In percent: to win, to keep a clean sheet, to score and to concede three goals.
  win_prob?: number;
  cs_prob?: number;
  three_gs_prob?: number;
  three_gc_prob?: number;
  /** What players of each position score against the opponent. */
  opp_score_against?: { gkAverage: number; defAverage: number; midAverage: number; fwdAverage: number };
  /** For a goalkeeper, a defender, a midfielder and a forward. */
  matchup_scores?: number[];
  /** The manager's players in the club. */
  players?: PlayerInLists[] | null;
}
/** One for each club, game and gameweek. */
export interface MatchupRecord extends MatchupAnswer {
  id: string;
}
export type MatchupsFilters = typeof DEFAULT_MATCHUPS_FILTERS;

/** How good a pick a player is for a position. */
export interface PickScoreAnswer {
  player: PlayerInLists;
  pickScore: { position: FootballPositions; score?: PickScoreGroups; Radar?: PickScoreRadar };
  cost: number;
  /** What such players score against the opponent. */
  oppA?: number;
  matchupScore?: number;
  // The average of his last 5 and 15 games, and in how many of them he played.
  l5?: number;
  l15?: number;
  gms5?: number;
  gms15?: number;
  projection?: ProjectedLineupRecord;
  player_status?: Availability;
  teamId?: string;
  teamLogo?: string;
  // In percent; without a chance to win the others say nothing.
  oddWin?: number;
  oddCS?: number;
  odd3GS?: number;
  /** The latest valuation. */
  rt?: TradingAverageRecord & { Scarcity: UppercaseScarcities };
  /** The floor price; 0 without one. */
  bmp?: MarketPriceRecord;
}
/** One for each player, position and gameweek. */
type PickScoreSides<Side> = Partial<Record<string, Partial<Record<'home' | 'away', Side>>>>;
/** What the list does not tell of a player; by competition, and by where his opponent plays. */
export interface PickScoreExtraDataRecord {
  opp_score_detailed_map?: PickScoreSides<{ oppScore?: OpponentScoreRecord }>;
  vx5_score_detailed_map?: { all?: PickScoreSides<{ l15?: { positions?: { Position: string }[] | null } }> };
}

export interface PickScoreRecord extends PickScoreAnswer {
  id: string;
}
export type PickScoresFilters = typeof DEFAULT_PICK_SCORES_FILTERS;
export type PickScoresPreferences = typeof DEFAULT_PICK_SCORES_PREFERENCES;

export interface ImpactPlayersAnswer {
  impact_players?: ImpactPlayerAnswer[];
}
export interface PickScoresAnswer {
  pickScores?: PickScoreAnswer[];
}
