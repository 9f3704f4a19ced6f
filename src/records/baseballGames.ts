import type { BaseballHalf } from '@/constants/liveEvents';
import type { GameRow, ListedPlayer, StatsGameFields, GameTeamFields, AmericanPlayerStatsByGameRecord } from './games';
import type { RefreshableGame } from './liveGames';
import type { TeamRecord } from './teams';

type BattingStat =
  | 'AtBats'
  | 'PlateAppearance'
  | 'Run'
  | 'Hit'
  | 'Single'
  | 'Double'
  | 'Triple'
  | 'HomeRun'
  | 'Rbi'
  | 'Walk'
  | 'IntentionalWalk'
  | 'Hbp'
  | 'BattingStrikeout'
  | 'StolenBase'
  | 'CaughtStealing'
  | 'SacrificeFly';
type PitchingStat =
  | 'InningsPitched'
  | 'Pitch'
  | 'Strike'
  | 'Ball'
  | 'Strikeout'
  | 'EliminatedBatters'
  | 'HitAllowed'
  | 'SingleAllowed'
  | 'DoubleAllowed'
  | 'TripleAllowed'
  | 'HomeRunAllowed'
  | 'WalkAllowed'
  | 'HbpIssued'
  | 'EarnedRun'
  | 'Win'
  | 'Loss'
  | 'Save'
  | 'Hold'
  | 'ReliefAppearance';

/** A baseball player's statistics in a game. */
export interface BaseballStatsRecord extends StatsGameFields, Partial<Record<BattingStat | PitchingStat, number>> {
  GameId?: string;
  PlayerId?: string;
  TeamId?: string;
  /** Position in this game, such as "LF", "1B" or "DH". The starting pitcher has "SP". */
  Position?: string;
  /** Place in the batting order, from 1 to 9. 0 if the player isn't in it. */
  LineupPosition?: number;
  Started?: boolean;
  Played?: boolean;
  OnRoster?: boolean;
  Score?: number;
  BattingScore?: number;
  PitchingScore?: number;
  VX5Score?: number;
}
export type BaseballPlayerStatsByGameRecord = AmericanPlayerStatsByGameRecord<BaseballStatsRecord>;

/** A player in a baseball game, together with their statistics. */
export interface BaseballGamePlayerRecord extends BaseballStatsRecord {
  player: ListedPlayer;
  manager_details?: BaseballPlayerStatsByGameRecord['manager_details'];
}
export type BaseballTeamPlayers = Partial<
  Record<'hitters' | 'hittersBench' | 'pitchers' | 'pitchersBench', BaseballGamePlayerRecord[] | null>
>;

interface BaseballGameTeam {
  team?: TeamRecord;
  /** Empty until the lineups are announced. */
  positions?: BaseballTeamPlayers;
}
/** A baseball game with its teams and players. Plays are fetched separately. */
export interface BaseballGameResponse {
  game: { game: GameRow } & GameTeamFields;
  home?: BaseballGameTeam;
  away?: BaseballGameTeam;
}
/** The latest response for a baseball game. */
export type LiveBaseballGameRecord = BaseballGameResponse & RefreshableGame;

/** Current state of a baseball game, merged from responses and live events. */
export interface LiveBaseballGameDetailsRecord extends GameRow {
  home_team_logo?: string;
  away_team_logo?: string;
  home_team_name?: string;
  away_team_name?: string;
}

export interface BaseballPitchRecord {
  id: string;
  /** "pitch", or the type of another event during the at-bat. */
  type: string;
  /** One of `BaseballPitchOutcome`. */
  outcome_id?: string;
  /** `pitch_count` is the number of the pitch within the at-bat. */
  count?: { pitch_count?: number };
  /** `pitch_speed` is in miles per hour. */
  pitcher?: { pitch_type?: string; pitch_speed?: number };
  /** Describes what each runner did on this pitch. */
  runners?: { id: string; description?: string }[] | null;
}

interface BaseballAtBatSummary {
  id: string;
  sequence_number: number;
  hitter_id: string;
  pitcher_id: string;
  description: string;
}
export interface BaseballAtBatRecord extends BaseballAtBatSummary {
  /** Number of runs scored in this at-bat, and the game's score after it. */
  scoring?: { points?: number; home_score?: number; away_score?: number };
  events?: BaseballPitchRecord[] | null;
}
/** A lineup change that brings a player into the game. */
interface BaseballLineupChangeRecord {
  id: string;
  sequence_number: number;
  player_id: string;
  team_id?: string;
  position?: number;
  order?: number;
  description: string;
}

interface HalfInningEntry {
  id: string;
  gameId: string;
  inning: number;
  half: BaseballHalf;
}
export type BaseballPlayRecord = HalfInningEntry & {
  /** Empty for lineup changes. */
  pitcherId: string;
} & ({ type: 'atBat'; event: BaseballAtBatRecord } | { type: 'lineup'; event: BaseballLineupChangeRecord });

/** A row with a pitcher's name, shown above the plays in which they pitched. */
export interface BaseballPitcherRow {
  type: 'pitcher';
  gameId: string;
  event: {
    /** Id of the pitcher's statistics, see `getPlayerStatsByGameId`. */
    playerId: string;
    homeTeam: string;
    awayTeam: string;
  };
}

interface BaseballSubstitution {
  inning: number;
  half: BaseballHalf;
  sequence_number: number;
  player_in: string;
  /** Empty for substitutions from live events, until the plays are refetched. */
  player_out: string;
  /** The place of `player_in` in the batting order. */
  position?: number;
}
export type BaseballSubstitutionRecord = BaseballSubstitution & HalfInningEntry;

/** A game's plays by inning. */
export interface BaseballPlaysResponse {
  game_id: string;
  events?: {
    innings?:
      | {
          number: number;
          halfs?:
            | {
                half: BaseballHalf;
                events?: { at_bat?: BaseballAtBatRecord; lineup?: BaseballLineupChangeRecord }[] | null;
              }[]
            | null;
        }[]
      | null;
  } | null;
  substitutions?: BaseballSubstitution[] | null;
}

// Live events of a game.
export interface BaseballPitchEvent {
  game_id: string;
  at_bat_id: string;
  pitch: BaseballPitchRecord;
}
export interface BaseballAtBatEvent {
  game_id: string;
  half: BaseballHalf;
  inning: number;
  at_bat: BaseballAtBatSummary;
}
export interface BaseballLineupChangeEvent {
  game_id: string;
  Id: string;
  SequenceNumber: number;
  Half: BaseballHalf;
  Inning: number;
  PlayerId: string;
  TeamId?: string;
  Position?: number;
  Order?: number;
  Description: string;
}
