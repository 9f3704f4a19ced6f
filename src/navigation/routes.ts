import { analysis } from '@/features/analysis/routes';
import { sharedRoutes } from '@/features/app/routes';
import { cards } from '@/features/cards/routes';
import { gallery } from '@/features/gallery/routes';
import { games } from '@/features/games/routes';
import { gameweekRewards } from '@/features/gameweekRewards/routes';
import { gameweeks } from '@/features/gameweeks/routes';
import { leaderboards } from '@/features/leaderboards/routes';
import { lineupBuilder } from '@/features/lineupBuilder/routes';
import { liveGames } from '@/features/liveGames/routes';
import { managers } from '@/features/managers/routes';
import { market } from '@/features/market/routes';
import { playerPage } from '@/features/playerPage/routes';
import { priceAlerts } from '@/features/priceAlerts/routes';
import { priceGraph } from '@/features/priceGraph/routes';
import { results } from '@/features/results/routes';
import { scouting } from '@/features/scouting/routes';
import { settings } from '@/features/settings/routes';
import { teams } from '@/features/teams/routes';
import { watchlists } from '@/features/watchlists/routes';
import { appRoutes } from './appRoutes';
import type { AllRoutes, Route, Routes, TabName } from './route';
import type { RootParamList, TabPageParamList } from './routeParameters';

/** Routes for signed-in users. */
const routes: AllRoutes & Routes = {
  ...analysis,
  ...sharedRoutes,
  ...appRoutes,
  ...cards,
  ...gallery,
  ...games,
  ...gameweekRewards,
  ...gameweeks,
  ...leaderboards,
  ...lineupBuilder,
  ...managers,
  ...liveGames,
  ...market,
  ...playerPage,
  ...priceAlerts,
  ...priceGraph,
  ...results,
  ...scouting,
  ...settings,
  ...teams,
  ...watchlists,
};

/** Returns the routes that open inside `tab` or, if it is omitted, above the tabs. `initialRoute` comes first. */
export const routesOf = (initialRoute: keyof (RootParamList & TabPageParamList), tab?: TabName): Routes => {
  const isInNavigator = ([, { tabs }]: [string, Route]) => (tab ? tabs === 'all' || !!tabs?.includes(tab) : !tabs);
  return { [initialRoute]: routes[initialRoute], ...Object.fromEntries(Object.entries(routes).filter(isInNavigator)) };
};
