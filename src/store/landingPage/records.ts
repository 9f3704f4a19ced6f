import type { GameStatus } from '@/constants/games';

/** One of the games that the football landing page shows. */
export interface FeaturedGameRecord {
  gameId: string;
  gameTime: string;
  status: GameStatus;
  hasLineups?: boolean;
  period?: number;
  timeMin?: number;
  homeCode?: string;
  awayCode?: string;
  homeGoals?: number;
  awayGoals?: number;
  homeDisplayName?: string;
  awayDisplayName?: string;
  homeShortName?: string;
  awayShortName?: string;
  homeTeamLogo?: string;
  awayTeamLogo?: string;
  pinned?: boolean;
  notified?: boolean;
  /** The manager's players in it: those in his lineups, and the others that he owns. */
  playersLinedUpIds?: string[];
  playersGalleryIds?: string[];
}
