import { createElement, type ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import {
  GameweekCenterBaseballTabs,
  GameweekCenterBasketballTabs,
  type GameweekCenterTab,
} from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { usePage } from '@/hooks/usePage';
import type { TextKey } from '@/i18n/translate';

export interface GameweekCenterPageProps {
  /** For the list of the page: see `animateHeaderOnScroll`. It begins `GAMEWEEK_CENTER_TOP_OFFSET` below its top. */
  gameweekCenterScrollY: SharedValue<number>;
}

interface GameweekCenterPage {
  tab: GameweekCenterTab;
  title: TextKey;
  /** Loads the page when its tab is first opened. One of another feature is drawn by a component with `usePage`. */
  screen: () => ComponentType<GameweekCenterPageProps>;
}

const GamesPage = (props: GameweekCenterPageProps) => createElement(usePage('AmericanGames'), props);
const BasketballLineupsPage = (props: GameweekCenterPageProps) => createElement(usePage('BasketballLineups'), props);
const BaseballLineupsPage = (props: GameweekCenterPageProps) => createElement(usePage('BaseballLineups'), props);
const LeaderboardsPage = (props: GameweekCenterPageProps) => createElement(usePage('GameweekLeaderboard'), props);
const ManagersPage = (props: GameweekCenterPageProps) => createElement(usePage('GameweekManagers'), props);
const games = { title: 'gwCenter.header.games', screen: () => GamesPage } as const;

/** What basketball and baseball show, tab by tab. Football has a page of tiles instead. */
export const GAMEWEEK_CENTER_PAGES: Partial<Record<Sports, readonly GameweekCenterPage[]>> = {
  [Sports.VexaloBasketball]: [
    { tab: GameweekCenterBasketballTabs.games, ...games },
    {
      tab: GameweekCenterBasketballTabs.lineups,
      title: 'gwCenter.header.lineups',
      screen: () => BasketballLineupsPage,
    },
    {
      tab: GameweekCenterBasketballTabs.leaderboards,
      title: 'gwCenter.header.rankings',
      screen: () => LeaderboardsPage,
    },
    { tab: GameweekCenterBasketballTabs.managers, title: 'gwCenter.header.managers', screen: () => ManagersPage },
  ],
  [Sports.VexaloBaseball]: [
    { tab: GameweekCenterBaseballTabs.games, ...games },
    { tab: GameweekCenterBaseballTabs.lineups, title: 'gwCenter.header.lineups', screen: () => BaseballLineupsPage },
  ],
};
