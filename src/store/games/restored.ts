import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike } from '@/utils/isLike';
import { gamesPreferencesUpdated } from './gamesSlice';

export const restoreGamesPreferences = restored(
  AsyncStorageKeys.GamesPreferences,
  gamesPreferencesUpdated,
  isLike(ORDERED_DEFAULT_GAME_PREFERENCES),
);
