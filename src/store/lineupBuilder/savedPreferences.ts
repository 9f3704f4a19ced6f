import { Mutex } from 'async-mutex';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { isLike } from '@/utils/isLike';

const STORAGE_KEY = AsyncStorageKeys.LineupBuilderPreferences;
const mutex = new Mutex();

export const getLineupBuilderPreferencesFromAsyncStorage = async <Preferences extends object>() => {
  const storedPreferences = await getAsyncStorageKey<Partial<Preferences>>(STORAGE_KEY);
  return isLike({})(storedPreferences) ? storedPreferences : null;
};

/** Merges the given preferences into the stored ones. Calls run one after another so that no change is lost. */
export const setLineupBuilderPreferencesInAsyncStorage = (preferences: object): Promise<void> =>
  mutex.runExclusive(async () => {
    const storedPreferences = await getLineupBuilderPreferencesFromAsyncStorage();
    await setAsyncStorageKey(STORAGE_KEY, { ...storedPreferences, ...preferences });
  });
