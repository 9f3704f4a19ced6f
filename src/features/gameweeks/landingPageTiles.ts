import type { ComponentType } from 'react';
import { LandingPageTiles as Kinds } from '@/constants/games';
import { GamesLink } from './landing/GamesLink';
import { GameweekDataLink } from './landing/GameweekDataLink';
import { GameweekPreviewComponent } from './landing/GameweekPreviewComponent';
import { GameweekRewardsLink } from './landing/GameweekRewardsLink';
import { LeaderboardsLink } from './landing/LeaderboardsLink';
import { ManagerWatchlistsLink } from './landing/ManagerWatchlistsLink';
import { VexaloResultsLink } from './landing/VexaloResultsLink';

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
