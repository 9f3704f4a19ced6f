import { getSessionId } from '@/api/session';

interface LatestRequest {
  operationType: string;
}
const latestRequestByKey = new Map<string, LatestRequest>();

/**
 * Returns a function that returns the latest request with this key if it started after this call, otherwise
 * `undefined`.
 */
export const watchForNewerRequest = (key: string) => {
  const request = latestRequestByKey.get(key);
  return (): LatestRequest | undefined => {
    const latestRequest = latestRequestByKey.get(key);
    return latestRequest === request ? undefined : latestRequest;
  };
};

/**
 * Registers a request that may be repeated before its response arrives, such as a search while the user types. Returns
 * a function that returns the newer request, if there is one. `operationType` is the operation that sends the request.
 * Example:
 * `const getNewerRequest = registerRequest('playerSearch');`
 * `const players = await fetchPlayers();`
 * `if (getNewerRequest()) return;`
 */
export const registerRequest = (key: string, operationType = '') => {
  latestRequestByKey.set(key, { operationType });
  return watchForNewerRequest(key);
};

/** Marks pending requests about the subject as outdated. Call this after every change that the server accepts. */
export const markAsChanged = (subject: string) => void registerRequest(subject);

/**
 * Fetches again if the subject was changed during the request, because the response may be older than the change and
 * would undo it. Doesn't fetch again after a sign-out.
 */
export const fetchUntilUnchanged = async <Result>(subject: string, fetch: () => Promise<Result>): Promise<Result> => {
  const hasChanged = watchForNewerRequest(subject);
  const session = getSessionId();
  const result = await fetch();
  return hasChanged() && session === getSessionId() ? fetchUntilUnchanged(subject, fetch) : result;
};
