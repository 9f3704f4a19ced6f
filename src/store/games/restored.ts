import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isPartOf } from '@/utils/isLike';
import { gamesPreferencesUpdated } from './gamesSlice';

export const restoreGamesPreferences = restored(
  AsyncStorageKeys.GamesPreferences,
  gamesPreferencesUpdated,
  isPartOf(ORDERED_DEFAULT_GAME_PREFERENCES),
);
