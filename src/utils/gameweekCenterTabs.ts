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

const SAME_TAB: Partial<Record<Sports, TabMap>> = {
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
const GAMES_TAB: Partial<Record<Sports, GameweekCenterTab>> = {
  [Sports.VexaloBasketball]: DEFAULT_BASKETBALL_TAB,
  [Sports.VexaloBaseball]: DEFAULT_BASEBALL_TAB,
};

/** Where the gameweek center lands after a change to `sport`: on the same tab if the sport has it, else on its games. */
export const getGameweekCenterTabForSport = (sport: Sports, tab: GameweekCenterTab): GameweekCenterTab =>
  SAME_TAB[sport]?.[tab] ?? GAMES_TAB[sport] ?? DEFAULT_FOOTBALL_TAB;
