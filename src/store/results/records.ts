import type { FootballPlayerGameStatsRecord, GamesListItemRecord, PlayerInLists } from '@/store/games/records';
import type { GameweekTournamentRecord } from '@/store/gameweeks/records';
import type { Availability } from '@/store/players/records';

/** The first page of a leaderboard. */
export interface LeaderboardPage {
  /** The tournament that is ranked. */
  tournament?: GameweekTournamentRecord;
}

export interface ManagerDetails {
  Slug: string;
  Nickname: string;
}

export interface FootballLineupCard {
  player: PlayerInLists;
  /** The position that the card holds in the lineup. */
  card: { Position: string };
  game?: { GameId?: string };
  /** The manager's lineups that hold the player. */
  allLineups?: unknown[];
}
export interface FootballLineup {
  lineup: { LineupId: string; VexaloUserSlug?: string };
  players?: { rare_players?: FootballLineupCard[]; common_players?: FootballLineupCard[] };
}

export interface FootballLineupsAnswer {
  lineups?: FootballLineup[];
  /** By player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
  /** By player id. */
  playerStatuses?: Record<string, Availability>;
  /** What each team plays, by the id of the club or national team. */
  games?: Record<string, GamesListItemRecord>;
}

/** What the managers of a watchlist have done in a tournament. */
export interface ManagerTournamentResultsRecord extends Omit<FootballLineupsAnswer, 'lineups'> {
  managers?: { lineup?: FootballLineup | null }[];
}
