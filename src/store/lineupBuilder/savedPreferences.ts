import { Mutex } from 'async-mutex';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';

const KEY = AsyncStorageKeys.LineupBuilderPreferences;
const lock = new Mutex();

export const getLineupBuilderPreferencesFromAsyncStorage = <Preferences extends object>() =>
  getAsyncStorageKey<Partial<Preferences>>(KEY);

/** Keeps the given preferences beside those kept before. Quick changes follow one another, so that none is lost. */
export const setLineupBuilderPreferencesInAsyncStorage = (preferences: object): Promise<void> =>
  lock.runExclusive(async () => {
    const kept = await getLineupBuilderPreferencesFromAsyncStorage();
    await setAsyncStorageKey(KEY, { ...kept, ...preferences });
  });
