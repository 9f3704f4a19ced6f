import type { BaseballHalf } from '@/constants/liveEvents';
import type { GameRow, PlayerInLists, StatsWithGame, TeamsOfGame, AmericanPlayerStatsByGameRecord } from './games';
import type { RefreshableGame } from './liveGames';
import type { TeamRecord } from './teams';

type BattingCount =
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
type PitchingCount =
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

/** What a baseball player did in a game. */
export interface BaseballStatsRecord extends StatsWithGame, Partial<Record<BattingCount | PitchingCount, number>> {
  GameId?: string;
  PlayerId?: string;
  TeamId?: string;
  /** Where he plays in this game: "LF", "1B", "DH", "SP" for the pitcher who starts. */
  Position?: string;
  /** His place in the batting order, from 1 to 9; 0 without one. */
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

/** A player in the lists of his side, with his statistics beside him. */
export interface BaseballGamePlayerRecord extends BaseballStatsRecord {
  player: PlayerInLists;
  manager_details?: BaseballPlayerStatsByGameRecord['manager_details'];
}
export type BaseballPositionsLists = Partial<
  Record<'hitters' | 'hittersBench' | 'pitchers' | 'pitchersBench', BaseballGamePlayerRecord[] | null>
>;

interface BaseballSide {
  team?: TeamRecord;
  /** Empty before the line-ups are known. */
  positions?: BaseballPositionsLists;
}
/** All about a baseball game but its plays. */
export interface BaseballGameAnswer {
  game: { game: GameRow } & TeamsOfGame;
  home?: BaseballSide;
  away?: BaseballSide;
}
/** A baseball game that was opened. */
export type LiveBaseballGameRecord = BaseballGameAnswer & RefreshableGame;

/** Where a baseball game stands, wherever the app met it. */
export interface LiveBaseballGameDetailsRecord extends GameRow {
  home_team_logo?: string;
  away_team_logo?: string;
  home_team_name?: string;
  away_team_name?: string;
}

export interface BaseballPitchRecord {
  id: string;
  /** "pitch", or something else that happened between pitches. */
  type: string;
  /** One of `BaseballPitchOutcome`. */
  outcome_id?: string;
  /** Its number in the at-bat. */
  count?: { pitch_count?: number };
  /** The speed is in miles per hour. */
  pitcher?: { pitch_type?: string; pitch_speed?: number };
  /** What the runners did on it. */
  runners?: { id: string; description?: string }[] | null;
}

interface AtBatInShort {
  id: string;
  sequence_number: number;
  hitter_id: string;
  pitcher_id: string;
  description: string;
}
export interface BaseballAtBatRecord extends AtBatInShort {
  /** The runs that it brought, and the score after it. */
  scoring?: { points?: number; home_score?: number; away_score?: number };
  events?: BaseballPitchRecord[] | null;
}
/** Somebody came on. */
interface BaseballLineupRecord {
  id: string;
  sequence_number: number;
  player_id: string;
  team_id?: string;
  position?: number;
  order?: number;
  description: string;
}

interface InHalfInning {
  id: string;
  gameId: string;
  inning: number;
  half: BaseballHalf;
}
export type BaseballPlayRecord = InHalfInning & {
  /** Empty where somebody came on. */
  pitcherId: string;
} & ({ type: 'atBat'; event: BaseballAtBatRecord } | { type: 'lineup'; event: BaseballLineupRecord });

/** In the plays of one pitcher, he stands above them. */
export interface BaseballPitcherMarker {
  type: 'pitcher';
  gameId: string;
  event: {
    /** The id of his statistics. */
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
  /** Empty until the plays are asked for again. */
  player_out: string;
  /** The place in the batting order that he takes. */
  position?: number;
}
export type BaseballSubstitutionRecord = BaseballSubstitution & InHalfInning;

/** The plays of a game, inning by inning. */
export interface BaseballPlaysAnswer {
  game_id: string;
  events?: {
    innings?:
      | {
          number: number;
          halfs?:
            | {
                half: BaseballHalf;
                events?: { at_bat?: BaseballAtBatRecord; lineup?: BaseballLineupRecord }[] | null;
              }[]
            | null;
        }[]
      | null;
  } | null;
  substitutions?: BaseballSubstitution[] | null;
}

// What followers of a game hear.
export interface BaseballPitchEvent {
  game_id: string;
  at_bat_id: string;
  pitch: BaseballPitchRecord;
}
export interface BaseballAtBatEvent {
  game_id: string;
  half: BaseballHalf;
  inning: number;
  at_bat: AtBatInShort;
}
export interface BaseballLineupEvent {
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
