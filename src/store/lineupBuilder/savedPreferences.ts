import { Mutex } from 'async-mutex';
import { getSessionId } from '@/api/session';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { hasTypeOf } from '@/utils/typeChecks';

const STORAGE_KEY = AsyncStorageKeys.LineupBuilderPreferences;
const mutex = new Mutex();

export const getLineupBuilderPreferencesFromAsyncStorage = async <Preferences extends object>() => {
  const storedPreferences = await getAsyncStorageKey<Partial<Preferences>>(STORAGE_KEY);
  return hasTypeOf({})(storedPreferences) ? storedPreferences : null;
};

/** Merges the given preferences into the stored ones. Calls run one after another so that no change is lost. */
export const setLineupBuilderPreferencesInAsyncStorage = (preferences: object): Promise<void> => {
  const sessionId = getSessionId();
  return mutex.runExclusive(async () => {
    const storedPreferences = await getLineupBuilderPreferencesFromAsyncStorage();
    // After a sign-out, they would reach the next user.
    if (sessionId !== getSessionId()) return;
    await setAsyncStorageKey(STORAGE_KEY, { ...storedPreferences, ...preferences });
  });
};
