import type { ComponentType } from 'react';
import { LandingPageTiles as Kinds } from '@/constants/games';
import { GamesLink } from './landing/GamesLink';
import { GameweekDataLink } from './landing/GameweekDataLink';
import { GameweekMatchupLink } from './landing/GameweekMatchupLink';
import { GameweekPreviewComponent } from './landing/GameweekPreviewComponent';
import { GameweekRewardsLink } from './landing/GameweekRewardsLink';
import { ImpactPlayersLink } from './landing/ImpactPlayersLink';
import { LeaderboardsLink } from './landing/LeaderboardsLink';
import { ManagerWatchlistsLink } from './landing/ManagerWatchlistsLink';
import { PickScoresLink } from './landing/PickScoresLink';
import { VexaloResultsLink } from './landing/VexaloResultsLink';

/**
 * The tiles of football's landing page. The server names kinds and their order; a kind that stands not here is left
 * out. A tile reads the store by itself.
 */
export const LANDING_PAGE_TILES: { [Kind in Kinds]?: ComponentType } = {
  [Kinds.TileGames]: GamesLink,
  [Kinds.TileGameweekData]: GameweekDataLink,
  [Kinds.TileImpactPlayers]: ImpactPlayersLink,
  [Kinds.TileLeaderboard]: LeaderboardsLink,
  [Kinds.TileManagerWatchlists]: ManagerWatchlistsLink,
  [Kinds.TileMatchUps]: GameweekMatchupLink,
  [Kinds.TilePickScores]: PickScoresLink,
  [Kinds.TilePreviews]: GameweekPreviewComponent,
  [Kinds.TileRewards]: VexaloResultsLink,
  [Kinds.TileSentRewardsStats]: GameweekRewardsLink,
};
