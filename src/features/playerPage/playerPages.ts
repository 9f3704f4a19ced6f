import type { ComponentType } from 'react';
import { Sports } from '@/constants/sports';
import type { TextKey } from '@/i18n/translate';

interface PlayerPage {
  title: TextKey;
  /** Loads the page when it is first shown. It reads its player's state by the key of the route. */
  screen: () => ComponentType<{ routeId: string }>;
  /** The sports whose players have it. */
  sports: readonly Sports[];
}

const ALL = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];

/** What there is to read of a player, in the order of the tabs. */
export const playerPages: PlayerPage[] = [
  { title: 'playerPage.overview', sports: ALL, screen: () => require('./OverallView').OverallView },
  { title: 'playerPage.scores', sports: ALL, screen: () => require('./scores/VX5Score').VX5Score },
  { title: 'playerPage.price', sports: ALL, screen: () => require('./PlayerStatsPrice').PlayerStatsPrice },
  { title: 'playerPage.liveMarket', sports: ALL, screen: () => require('./market/Market').Market },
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
