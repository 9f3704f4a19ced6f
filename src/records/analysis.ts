import type {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
} from '@/constants/analysis';
import type { PickScoreGroups } from '@/constants/games';
import type { FootballPositions } from '@/constants/positions';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { FootballPlayerGameStatsRecord, GameRow, NoGame, PlayerLineupRecord, ListedPlayer } from './games';
import type { OpponentScoresByPosition, PickScoreFactors, ProjectedLineupRecord } from './lineupBuilder';
import type { PlayerAvailabilityRecord } from './players';
import type { MarketPriceRecord, TradingAverageRecord } from './prices';
import type { TeamRecord } from './teams';

/** A player's performance in a football gameweek. */
export interface GameweekPerformerRecord {
  player: ListedPlayer;
  playerStatus?: PlayerAvailabilityRecord;
  team?: TeamRecord;
  stats: FootballPlayerGameStatsRecord;
  game: GameRow;
  /** The user's lineups with this player. */
  lineups?: PlayerLineupRecord[];
  home_display_name?: string;
  away_display_name?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

interface GameWithLogos {
  game: GameRow;
  home_team_id?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}

/** A player's impact on the lineups in a tournament. */
export interface ImpactPlayerRow {
  player: ListedPlayer;
  playerStatus?: PlayerAvailabilityRecord;
  playerTeamLogo?: string;
  game: Omit<GameWithLogos, 'game'> & { game: GameRow | NoGame };
  game_stats?: { stats?: FootballPlayerGameStatsRecord };
  /** Number of the player's cards in the tournament's lineups, by scarcity. */
  counts?: { scarcity: UppercaseScarcities; count: number }[];
  impactScore: number;
}
/** An impact player with an id that is unique for each combination of player, gameweek and tournament. */
export interface ImpactPlayerRecord extends ImpactPlayerRow {
  id: string;
  /** When the response with this row arrived, as an ISO string. Missing in rows of the landing page. */
  receivedAt?: string;
}
export type ImpactPlayersFilters = typeof DEFAULT_IMPACT_PLAYERS_FILTERS;

/** A club's game, with its odds and how well it suits the club's players. */
export interface MatchupRow {
  game: GameWithLogos;
  team: TeamRecord;
  opp_team: TeamRecord;
  // Probabilities, in percent, of a win, a clean sheet, at least three goals scored, and at least three goals conceded.
  win_prob?: number;
  cs_prob?: number;
  three_gs_prob?: number;
  three_gc_prob?: number;
  /** Average scores of players against this opponent, by position. */
  opp_score_against?: { gkAverage: number; defAverage: number; midAverage: number; fwdAverage: number };
  /** Ratings of how well the game suits each position: goalkeeper, defender, midfielder and forward. */
  matchup_scores?: number[];
  /** The user's players at the club. */
  players?: ListedPlayer[] | null;
}
/** A match-up with an id that is unique for each combination of club, game and gameweek. */
export interface MatchupRecord extends MatchupRow {
  id: string;
}
export type MatchupsFilters = typeof DEFAULT_MATCHUPS_FILTERS;

/** How good a pick a player is for a position, with the stats behind this rating. */
export interface PickScoreRow {
  player: ListedPlayer;
  pickScore: { position: FootballPositions; score?: PickScoreGroups; Radar?: PickScoreFactors };
  cost: number;
  /** Average score of players in this position against the gameweek's opponent. */
  oppA?: number;
  matchupScore?: number;
  // Average scores over the last 5 and 15 games, and the number of these games that the player took part in.
  l5?: number;
  l15?: number;
  gms5?: number;
  gms15?: number;
  projection?: ProjectedLineupRecord;
  player_status?: PlayerAvailabilityRecord;
  teamId?: string;
  teamLogo?: string;
  // Probabilities, in percent, of a win for the player's club, a clean sheet, and at least three goals scored. If
  // `oddWin` is missing or 0, the others are meaningless.
  oddWin?: number;
  oddCS?: number;
  odd3GS?: number;
  /** Valuation of the player's cards of one scarcity, usually the average price of recent sales. */
  rt?: TradingAverageRecord & { Scarcity: UppercaseScarcities };
  /** Floor price for the same player and scarcity. 0 or -1 if there is none. */
  bmp?: MarketPriceRecord;
}
/** Values by competition, then by whether the opponent plays at home or away. */
type ByCompetitionAndVenue<Value> = Partial<Record<string, Partial<Record<'home' | 'away', Value>>>>;
/** Additional stats of a player, which the list of pick scores doesn't include. */
export interface PickScoreExtraDataRecord {
  opp_score_detailed_map?: ByCompetitionAndVenue<{ oppScore?: OpponentScoresByPosition }>;
  vx5_score_detailed_map?: { all?: ByCompetitionAndVenue<{ l15?: { positions?: { Position: string }[] | null } }> };
}

export interface PickScoreRecord extends PickScoreRow {
  id: string;
}
export type PickScoresFilters = typeof DEFAULT_PICK_SCORES_FILTERS;
export type PickScoresPreferences = typeof DEFAULT_PICK_SCORES_PREFERENCES;

export interface ImpactPlayersResponse {
  impact_players?: ImpactPlayerRow[];
}
export interface PickScoresResponse {
  pickScores?: PickScoreRow[];
}
