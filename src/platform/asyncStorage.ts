import { keyValueStorage } from './deviceStorage';

/**
 * Storage keys of the user's preferences, in the order in which the preferences are restored at startup. Signing out
 * removes all of them.
 */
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

/** Stores a value as JSON. Failures are ignored. */
export const setAsyncStorageKey = async (key: string, value: unknown): Promise<void> => {
  try {
    await keyValueStorage.write(key, JSON.stringify(value));
  } catch {}
};

const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/**
 * Returns the stored value, or `null` if there is none or it can't be read. Text that isn't JSON is returned unchanged.
 */
export const getAsyncStorageKey = async <Value>(key: string): Promise<Value | null> => {
  try {
    const text = await keyValueStorage.read(key);
    return text ? (parseJson(text) as Value) : null;
  } catch {
    return null;
  }
};
