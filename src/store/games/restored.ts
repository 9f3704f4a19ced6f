import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { gamesPreferencesUpdated } from './gamesSlice';

export const restoreGamesPreferences = restored(AsyncStorageKeys.GamesPreferences, gamesPreferencesUpdated);
