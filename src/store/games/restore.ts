import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isPartOf } from '@/utils/isLike';
import { gamesPreferencesUpdated } from './gamesSlice';

export const restoreGamesPreferences = restoreFromStorage(
  AsyncStorageKeys.GamesPreferences,
  gamesPreferencesUpdated,
  isPartOf(ORDERED_DEFAULT_GAME_PREFERENCES),
);
