import type { ComponentType } from 'react';
import { LandingPageTiles as TileKinds } from '@/constants/games';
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
 * Components for the tiles of the football landing page. The server determines which tiles are shown and in which
 * order. Tiles without a component here are ignored.
 */
export const LANDING_PAGE_TILES: { [Kind in TileKinds]?: ComponentType } = {
  [TileKinds.TileGames]: GamesLink,
  [TileKinds.TileGameweekData]: GameweekDataLink,
  [TileKinds.TileImpactPlayers]: ImpactPlayersLink,
  [TileKinds.TileLeaderboard]: LeaderboardsLink,
  [TileKinds.TileManagerWatchlists]: ManagerWatchlistsLink,
  [TileKinds.TileMatchUps]: GameweekMatchupLink,
  [TileKinds.TilePickScores]: PickScoresLink,
  [TileKinds.TilePreviews]: GameweekPreviewComponent,
  [TileKinds.TileRewards]: VexaloResultsLink,
  [TileKinds.TileSentRewardsStats]: GameweekRewardsLink,
};
