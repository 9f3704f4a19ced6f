import { Sports } from './sports';

export const GameweekStatus = {
  current: 'current',
  future: 'future',
  next: 'next',
  past: 'past',
  /** The most recent gameweek that has ended. */
  previous: 'previous',
} as const;
export type GameweekStatus = (typeof GameweekStatus)[keyof typeof GameweekStatus];

/** Gameweeks with this word in their name, such as "Week 4: Matchday 3", are labeled by matchday. */
export const MATCHDAY_KEYWORD = 'Matchday';

export const SelectedDayStatus = {
  future: 'future',
  past: 'past',
  today: 'today',
} as const;
export type SelectedDayStatus = (typeof SelectedDayStatus)[keyof typeof SelectedDayStatus];

export const GameweekCenterFootballTabs = {
  games: 'footballGames',
  leaderboards: 'footballLeaderboards',
  lineups: 'footballLineups',
  managers: 'footballManagers',
  players: 'footballPlayers',
  pickScore: 'footballPickScore',
} as const;
export type GameweekCenterFootballTabs = (typeof GameweekCenterFootballTabs)[keyof typeof GameweekCenterFootballTabs];

export const GameweekCenterBasketballTabs = {
  games: 'basketballGames',
  leaderboards: 'basketballLeaderboards',
  lineups: 'basketballLineups',
  managers: 'basketballManagers',
  projections: 'basketballProjections',
} as const;
export type GameweekCenterBasketballTabs =
  (typeof GameweekCenterBasketballTabs)[keyof typeof GameweekCenterBasketballTabs];

export const GameweekCenterBaseballTabs = {
  lineups: 'baseballLineups',
  games: 'baseballGames',
} as const;
export type GameweekCenterBaseballTabs = (typeof GameweekCenterBaseballTabs)[keyof typeof GameweekCenterBaseballTabs];

export type GameweekCenterTab = GameweekCenterFootballTabs | GameweekCenterBasketballTabs | GameweekCenterBaseballTabs;

export const GameweekCenterBaseballLiveGamesTabs = {
  live: 'baseballGameLive',
  summary: 'baseballGameSummary',
  boxScore: 'baseballGameLBoxScore',
  plays: 'baseballPlays',
} as const;
export type GameweekCenterBaseballLiveGamesTabs =
  (typeof GameweekCenterBaseballLiveGamesTabs)[keyof typeof GameweekCenterBaseballLiveGamesTabs];

export const DEFAULT_FOOTBALL_TAB = GameweekCenterFootballTabs.games;
export const DEFAULT_BASKETBALL_TAB = GameweekCenterBasketballTabs.games;
export const DEFAULT_BASEBALL_TAB = GameweekCenterBaseballTabs.games;
export const DEFAULT_GAMEWEEK_CENTER_SPORT = Sports.VexaloFootball;

/** The maximum number of gameweeks that a picker offers before and after the selected one. */
export const GAMEWEEKS_SELECTABLE_AROUND_CURRENT = 4;

// Intervals between automatic refreshes, in milliseconds. The second one is for leaderboards.
export const GW_SCREEN_AUTO_REFRESH_INTERVAL = 60_000;
export const LANDING_PAGE_AUTO_REFRESH_COOLDOWN = 300_020;
// Minimum age of data before it is fetched again, in milliseconds
export const GW_CENTER_PULL_TO_REFRESH_COOLDOWN = 20_000;
export const LANDING_PAGE_DATA_REFRESH_COOLDOWN = 300_000;
export const LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN = 30_000;
export const LANDING_PAGE_TILES_REFRESH_COOLDOWN = 1_800_000;

/** The default filters of the game lists. */
export const ORDERED_DEFAULT_GAME_PREFERENCES = {
  liveOnly: false,
  withLinedUpPlayersOnly: true,
  withGalleryPlayersOnly: false,
};
