import { getSessionId } from '@/api/session';

const latestRequestByKey = new Map<string, object>();

/** Returns a function that returns whether a request with this key has been registered since this call. */
export const watchForNewerRequest = (key: string) => {
  const request = latestRequestByKey.get(key);
  return () => latestRequestByKey.get(key) !== request;
};

/**
 * Registers a request that may be repeated before its response arrives. Returns a function that returns whether there
 * is a newer one. Operations do this with the option `takeLatest`. Example:
 * `const hasNewerRequest = registerRequest('playerSearch');`
 * `const players = await fetchPlayers();`
 * `if (hasNewerRequest()) return;`
 */
export const registerRequest = (key: string) => {
  latestRequestByKey.set(key, {});
  return watchForNewerRequest(key);
};

/**
 * Makes pending requests with this key outdated, for example after the server has accepted a change or the user has
 * closed a search. `fetchUntilUnchanged` then fetches again. Operations with `takeLatest` or `cancelledBy` are aborted
 * silently, so the caller must reset their loading flags.
 */
export const markAsChanged = (key: string) => void registerRequest(key);

/**
 * Fetches again if `markAsChanged` was called during the request, because the response may be older than the change and
 * would undo it. Doesn't fetch again after a sign-out.
 */
export const fetchUntilUnchanged = async <Result>(key: string, fetchData: () => Promise<Result>): Promise<Result> => {
  const hasChanged = watchForNewerRequest(key);
  const sessionId = getSessionId();
  const result = await fetchData();
  return hasChanged() && sessionId === getSessionId() ? fetchUntilUnchanged(key, fetchData) : result;
};
