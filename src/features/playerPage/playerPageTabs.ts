import type { ComponentType } from 'react';
import { Sports } from '@/constants/sports';
import type { TextKey } from '@/i18n/translate';

interface PlayerPageTab {
  title: TextKey;
  /** Loads the tab's component when the tab is first shown. */
  screen: () => ComponentType<{ routeId: string }>;
  /** Sports whose players have this tab. */
  sports: readonly Sports[];
}

const ALL_SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];

/** Tabs of a player's page, in display order. */
export const playerPageTabs: PlayerPageTab[] = [
  { title: 'playerPage.overview', sports: ALL_SPORTS, screen: () => require('./OverallView').OverallView },
  { title: 'playerPage.scores', sports: ALL_SPORTS, screen: () => require('./scores/VX5Score').VX5Score },
  { title: 'playerPage.price', sports: ALL_SPORTS, screen: () => require('./PlayerStatsPrice').PlayerStatsPrice },
  { title: 'playerPage.liveMarket', sports: ALL_SPORTS, screen: () => require('./market/Market').Market },
  {
    title: 'playerPage.similarPlayers',
    sports: [Sports.VexaloFootball],
    screen: () => require('./similar/SimilarPlayersTab').SimilarPlayersTab,
  },
  {
    title: 'playerPage.news',
    sports: [Sports.VexaloBasketball],
    screen: () => require('./news/PlayerNewsList').PlayerNewsList,
  },
];
