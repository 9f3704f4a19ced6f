import { devDebug } from '@/utils/devDebug';
import { keyValueStorage } from './deviceStorage';

/** The manager's choices, in the order in which a start restores them. Signing out removes all of them. */
export const AsyncStorageKeys = {
  Theme: 'theme',
  FootballLineupsSortOrder: 'FootballLineupsSortOrder',
  BasketballLineupsSortOrder: 'BasketballLineupsSortOrder',
  BaseballLineupsSortOrder: 'BaseballLineupsSortOrder',
  GameweekCenterRewardsDefaultTournament: 'gameweekCenterRewardsDefaultTournament',
  GameweekCenterRewardsPreferences: 'gameweekCenterRewardsDefaultPreferences',
  ImpactPlayersDefaultTournament: 'impactPlayersDefaultTournament',
  ImpactPlayersPreferences: 'impactPlayersDefaultPreferences',
  MatchupsPreferences: 'MatchupsPreferences',
  PickScoresPreferences: 'PickScoresPreferences',
  LeaderboardDefaultTournament: 'leaderboardDefaultTournament',
  LeaderboardsShowDetails: 'leaderboardsShowDetails',
  ManagerDefaultWatchList: 'managerDefaultWatchList',
  GamesPreferences: 'gamesPreferences',
  LineupBuilderPreferences: 'LineupBuilderPreferences',
  PlayersRankingFilters: 'PlayersRankingFilters',
  LastVersionModalUpdateShown: 'lastVersionModalUpdateShown',
} as const;
export type AsyncStorageKeys = (typeof AsyncStorageKeys)[keyof typeof AsyncStorageKeys];

/** Keeps a value as JSON. A failure costs the manager his choice at the next start, nothing now. */
export const setAsyncStorageKey = async (key: string, value: unknown): Promise<void> => {
  try {
    await keyValueStorage.write(key, JSON.stringify(value));
  } catch (error) {
    devDebug(`[setAsyncStorageKey] could not set ${key}: ${String(error)}`);
  }
};

const parsed = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** Nothing kept and nothing readable are both null. A text that is no JSON comes back as it is. */
export const getAsyncStorageKey = async <Value>(key: string): Promise<Value | null> => {
  try {
    const text = await keyValueStorage.read(key);
    return text ? (parsed(text) as Value) : null;
  } catch (error) {
    devDebug(`[getAsyncStorageKey] could not get ${key}: ${String(error)}`);
    return null;
  }
};
