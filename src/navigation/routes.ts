import type { Route, Routes, Tab } from './route';
import type { RootRoutes, TabPages } from './routeParameters';
import { analysis } from './routes/analysis';
import { app } from './routes/app';
import { cards } from './routes/cards';
import { gallery } from './routes/gallery';
import { games } from './routes/games';
import { gameweeks } from './routes/gameweeks';
import { lineupBuilder } from './routes/lineupBuilder';
import { market } from './routes/market';
import { playerPage } from './routes/playerPage';
import { priceAlerts } from './routes/priceAlerts';
import { priceGraph } from './routes/priceGraph';
import { results } from './routes/results';
import { scouting } from './routes/scouting';
import { settings } from './routes/settings';
import { teams } from './routes/teams';
import { watchlists } from './routes/watchlists';

/** What a signed-in manager can open. */
const routes: Routes = {
  ...analysis,
  ...app,
  ...cards,
  ...gallery,
  ...games,
  ...gameweeks,
  ...lineupBuilder,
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

/** The routes that open inside a tab, or else those above all tabs; `home` comes first. */
export const routesOf = (home: keyof (RootRoutes & TabPages), tab?: Tab): Routes => {
  const isHere = ([, { tabs }]: [string, Route]) => (tab ? tabs?.includes(tab) : !tabs);
  return { [home]: routes[home], ...Object.fromEntries(Object.entries(routes).filter(isHere)) };
};
