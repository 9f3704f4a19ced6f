import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { hasPartialTypeOf } from '@/utils/typeChecks';
import { gamesPreferencesUpdated } from './gamesSlice';

export const restoreGamesPreferences = restoreFromStorage(
  AsyncStorageKeys.GamesPreferences,
  gamesPreferencesUpdated,
  hasPartialTypeOf(ORDERED_DEFAULT_GAME_PREFERENCES),
);
