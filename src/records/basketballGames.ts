import type { GameStatus } from '@/constants/games';
import type { BasketballPlayTypes } from '@/constants/liveEvents';
import type { GameRow, StatsGameFields, GameTeamFields, AmericanPlayerStatsByGameRecord } from './games';
import type { RefreshableGame } from './liveGames';
import type { TeamRecord } from './teams';

/** A basketball player's statistics in a game. */
export interface BasketballStatsRecord extends StatsGameFields {
  gameId?: string;
  playerId?: string;
  minutes?: number;
  points?: number;
  totalRebounds?: number;
  assists?: number;
  steals?: number;
  blocks?: number;
  turnovers?: number;
  fouls?: number;
  /** Made and attempted field goals, three-pointers and free throws. */
  fgMade?: number;
  fgAtt?: number;
  threePtMade?: number;
  threePtAtt?: number;
  ftMade?: number;
  ftAtt?: number;
  doubleDouble?: boolean;
  tripleDouble?: boolean;
  score?: number;
  started?: boolean;
  played?: boolean;
  onRoster?: boolean;
}
export type BasketballPlayerStatsByGameRecord = AmericanPlayerStatsByGameRecord<BasketballStatsRecord>;
export type BasketballGamePlayer = Omit<BasketballPlayerStatsByGameRecord, 'id'>;

export interface BasketballPlay {
  /** Number that increases with each play of the game. */
  sequence: number;
  quarter?: number;
  clock?: string;
  /** Can also be a type that the app doesn't know. */
  type?: BasketballPlayTypes | (string & {});
  description?: string;
  teamId?: string;
  /** Score after this play. */
  homeScore?: number;
  awayScore?: number;
  /** Empty if the play doesn't belong to a player. */
  playerAvatar?: string;
  /** Points that the play adds to the player's fantasy score. Can be negative. */
  fantasyPoints?: number;
}
/** A play as it is stored, with the id of its game. */
export interface BasketballPlayRecord extends BasketballPlay {
  id: string;
  gameId: string;
}

/** One side of a game. */
export interface BasketballGameTeam {
  team?: TeamRecord;
  /** Empty until the lineups are announced. `bench` contains those who didn't start, even while they play. */
  players?: { starters?: BasketballGamePlayer[] | null; bench?: BasketballGamePlayer[] | null };
}
/** A basketball game with its teams, players and plays. */
export interface BasketballGameResponse {
  game: { game: GameRow } & GameTeamFields;
  home?: BasketballGameTeam;
  away?: BasketballGameTeam;
  /** `ot` is overtime. */
  playByPlay?: Partial<Record<'ot' | 'quarter1' | 'quarter2' | 'quarter3' | 'quarter4', BasketballPlay[] | null>>;
}
/** The latest response for a basketball game. */
export type LiveBasketballGameRecord = BasketballGameResponse & RefreshableGame;

/** Current state of a basketball game, merged from responses and live events. */
export interface LiveBasketballGameDetailsRecord extends GameRow {
  home_team_logo?: string;
  away_team_logo?: string;
}

type PlayersOnCourt = { playerId: string }[];
/** Live event that the server sends after each play of a game. */
export interface BasketballPlayEvent {
  gameId: string;
  gameStatus: GameStatus;
  play: BasketballPlay;
  homeBonus?: boolean;
  awayBonus?: boolean;
  homeOnCourt?: PlayersOnCourt;
  awayOnCourt?: PlayersOnCourt;
}
