import { createElement, type ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import {
  GameweekCenterBaseballTabs,
  GameweekCenterBasketballTabs,
  type GameweekCenterTab,
} from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { useFeaturePage } from '@/hooks/useFeaturePage';
import type { TextKey } from '@/i18n/translate';

export interface GameweekCenterPageProps {
  /**
   * Scroll position of the page's list, which the header follows. The list leaves `GAMEWEEK_CENTER_TOP_OFFSET` free
   * above its content for the header. See `animateHeaderOnScroll`.
   */
  gameweekCenterScrollY: SharedValue<number>;
}

interface GameweekCenterPage {
  tab: GameweekCenterTab;
  title: TextKey;
  /** Returns the page's component. Pages of other features are loaded on demand by `useFeaturePage`. */
  screen: () => ComponentType<GameweekCenterPageProps>;
}

const GamesPage = (props: GameweekCenterPageProps) => createElement(useFeaturePage('AmericanGames'), props);
const BasketballLineupsPage = (props: GameweekCenterPageProps) =>
  createElement(useFeaturePage('BasketballLineups'), props);
const BaseballLineupsPage = (props: GameweekCenterPageProps) => createElement(useFeaturePage('BaseballLineups'), props);
const LeaderboardsPage = (props: GameweekCenterPageProps) =>
  createElement(useFeaturePage('GameweekLeaderboard'), props);
const ManagersPage = (props: GameweekCenterPageProps) => createElement(useFeaturePage('GameweekManagers'), props);
const gamesTab = { title: 'gwCenter.header.games', screen: () => GamesPage } as const;

/** Pages of the basketball and baseball tabs. Football has a landing page with tiles instead. */
export const GAMEWEEK_CENTER_PAGES: Partial<Record<Sports, readonly GameweekCenterPage[]>> = {
  [Sports.VexaloBasketball]: [
    { tab: GameweekCenterBasketballTabs.games, ...gamesTab },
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
    { tab: GameweekCenterBaseballTabs.games, ...gamesTab },
    { tab: GameweekCenterBaseballTabs.lineups, title: 'gwCenter.header.lineups', screen: () => BaseballLineupsPage },
  ],
};
