import { Mutex } from 'async-mutex';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { isLike } from '@/utils/isLike';

const KEY = AsyncStorageKeys.LineupBuilderPreferences;
const lock = new Mutex();

export const getLineupBuilderPreferencesFromAsyncStorage = async <Preferences extends object>() => {
  const kept = await getAsyncStorageKey<Partial<Preferences>>(KEY);
  return isLike({})(kept) ? kept : null;
};

/** Keeps the given preferences beside those kept before. Quick changes follow one another, so that none is lost. */
export const setLineupBuilderPreferencesInAsyncStorage = (preferences: object): Promise<void> =>
  lock.runExclusive(async () => {
    const kept = await getLineupBuilderPreferencesFromAsyncStorage();
    await setAsyncStorageKey(KEY, { ...kept, ...preferences });
  });
