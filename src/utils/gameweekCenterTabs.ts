import {
  DEFAULT_BASEBALL_TAB,
  DEFAULT_BASKETBALL_TAB,
  DEFAULT_FOOTBALL_TAB,
  GameweekCenterBaseballTabs as Baseball,
  GameweekCenterBasketballTabs as Basketball,
  GameweekCenterFootballTabs as Football,
  type GameweekCenterTab,
} from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';

type TabMap = Partial<Record<GameweekCenterTab, GameweekCenterTab>>;

const MATCHING_TABS: Partial<Record<Sports, TabMap>> = {
  [Sports.VexaloFootball]: {
    [Basketball.lineups]: Football.lineups,
    [Baseball.lineups]: Football.lineups,
    [Basketball.leaderboards]: Football.leaderboards,
    [Basketball.managers]: Football.managers,
  },
  [Sports.VexaloBasketball]: {
    [Football.lineups]: Basketball.lineups,
    [Baseball.lineups]: Basketball.lineups,
    [Football.leaderboards]: Basketball.leaderboards,
    [Football.managers]: Basketball.managers,
  },
  [Sports.VexaloBaseball]: {
    [Football.lineups]: Baseball.lineups,
    [Basketball.lineups]: Baseball.lineups,
  },
};
const DEFAULT_TABS: Partial<Record<Sports, GameweekCenterTab>> = {
  [Sports.VexaloBasketball]: DEFAULT_BASKETBALL_TAB,
  [Sports.VexaloBaseball]: DEFAULT_BASEBALL_TAB,
};

/**
 * Returns the tab to show after the user switches the gameweek center to another sport: the same tab if the sport has
 * it, otherwise the sport's default tab.
 */
export const getGameweekCenterTabForSport = (sport: Sports, tab: GameweekCenterTab): GameweekCenterTab =>
  MATCHING_TABS[sport]?.[tab] ?? DEFAULT_TABS[sport] ?? DEFAULT_FOOTBALL_TAB;
