import type { ComponentType } from 'react';
import { GamesLink } from '@/components/landing/GamesLink';
import { GameweekDataLink } from '@/components/landing/GameweekDataLink';
import { GameweekPreviewComponent } from '@/components/landing/GameweekPreviewComponent';
import { GameweekRewardsLink } from '@/components/landing/GameweekRewardsLink';
import { LeaderboardsLink } from '@/components/landing/LeaderboardsLink';
import { ManagerWatchlistsLink } from '@/components/landing/ManagerWatchlistsLink';
import { VexaloResultsLink } from '@/components/landing/VexaloResultsLink';
import { LandingPageTiles as Kinds } from '@/constants/games';

/**
 * The tiles of football's landing page. The server names kinds and their order; a kind that stands not here is left
 * out. A tile reads the store by itself.
 */
export const LANDING_PAGE_TILES: { [Kind in Kinds]?: ComponentType } = {
  [Kinds.TileGames]: GamesLink,
  [Kinds.TileGameweekData]: GameweekDataLink,
  [Kinds.TileLeaderboard]: LeaderboardsLink,
  [Kinds.TileManagerWatchlists]: ManagerWatchlistsLink,
  [Kinds.TilePreviews]: GameweekPreviewComponent,
  [Kinds.TileRewards]: VexaloResultsLink,
  [Kinds.TileSentRewardsStats]: GameweekRewardsLink,
};
