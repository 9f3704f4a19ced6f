import type { GameweekTournamentRecord } from '@/store/gameweeks/records';

/** The first page of a leaderboard. */
export interface LeaderboardPage {
  /** The tournament that is ranked. */
  tournament?: GameweekTournamentRecord;
}

export interface ManagerDetails {
  Slug: string;
  Nickname: string;
}
