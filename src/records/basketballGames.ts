import type { GameStatus } from '@/constants/games';
import type { BasketballPlayTypes } from '@/constants/liveEvents';
import type { GameRow, StatsWithGame, TeamsOfGame, AmericanPlayerStatsByGameRecord } from './games';
import type { RefreshableGame } from './liveGames';
import type { TeamRecord } from './teams';

/** What a basketball player did in a game. */
export interface BasketballStatsRecord extends StatsWithGame {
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
  /** Made and attempted: field goals, three-pointers, free throws. */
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
export type BasketballPlayerEntry = Omit<BasketballPlayerStatsByGameRecord, 'id'>;

export interface BasketballPlay {
  /** Its number in the game; higher is later. */
  sequence: number;
  quarter?: number;
  clock?: string;
  /** The server may know more types than the app. */
  type?: BasketballPlayTypes | (string & {});
  description?: string;
  teamId?: string;
  /** The scores after it. */
  homeScore?: number;
  awayScore?: number;
  /** Empty where it is nobody's. */
  playerAvatar?: string;
  /** What it brings to its player's score; may be negative. */
  fantasyPoints?: number;
}
/** As it is kept. */
export interface BasketballPlayRecord extends BasketballPlay {
  id: string;
  gameId: string;
}

export interface BasketballSide {
  team?: TeamRecord;
  /** Empty before the line-ups are known. */
  players?: { starters?: BasketballPlayerEntry[] | null; bench?: BasketballPlayerEntry[] | null };
}
/** All about a basketball game. */
export interface BasketballGameAnswer {
  game: { game: GameRow } & TeamsOfGame;
  home?: BasketballSide;
  away?: BasketballSide;
  /** `ot` is the overtime. */
  playByPlay?: Partial<Record<'ot' | 'quarter1' | 'quarter2' | 'quarter3' | 'quarter4', BasketballPlay[] | null>>;
}
/** A basketball game that was opened. */
export type LiveBasketballGameRecord = BasketballGameAnswer & RefreshableGame;

/** Where a basketball game stands, wherever the app met it. */
export interface LiveBasketballGameDetailsRecord extends GameRow {
  home_team_logo?: string;
  away_team_logo?: string;
}

type OnCourt = { playerId: string }[];
/** What followers of a game hear after each play. */
export interface BasketballPlayEvent {
  gameId: string;
  gameStatus: GameStatus;
  play: BasketballPlay;
  homeBonus?: boolean;
  awayBonus?: boolean;
  homeOnCourt?: OnCourt;
  awayOnCourt?: OnCourt;
}
