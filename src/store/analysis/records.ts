import type { FootballPlayerGameStatsRecord, GameRow, PlayerInLists } from '@/store/games/records';
import type { Availability } from '@/store/players/records';

/** A player of a football gameweek with his score. */
export interface GameweekPerformerRecord {
  player: PlayerInLists;
  playerStatus?: Availability;
  stats: FootballPlayerGameStatsRecord;
  game: GameRow;
  /** The manager's lineups that hold him. */
  lineups?: unknown[];
  home_display_name?: string;
  away_display_name?: string;
  home_team_logo?: string;
  away_team_logo?: string;
}
