import { createSessionSet, getSessionId } from './session';

/** If a request fails after more than this time, the server may still be working on it. */
const SLOW_RESPONSE_MS = 5000;
/** How long to wait for the server to finish a slow request. */
const EXTRA_WAIT_MS = 10_000;

/** Keys of requests that got no response. The server may have carried them out since the last check. */
const unconfirmedRequestKeys = createSessionSet();

/**
 * Sends a request that mustn't be carried out twice. If no response arrives, this checks whether the server carried out
 * the request, and sends it again only if it didn't. The next request with the same key begins with that check, because
 * the user may have tapped again. Resolves to `undefined` if nothing was done or the outcome is unknown.
 * @param key Identifies the request. It is the same if the user taps again.
 * @param send Resolves to the response, or to `undefined` if none arrived.
 * @param findResult Resolves to what the lost response contained, to `null` if nothing was done, or to `undefined` if
 * that is unknown.
 * @param retryAfterTimeout Whether to retry even after a slow attempt. If `false`, the user sees the failure first.
 * @param isIdempotent Whether repeating the request has no further effect. If so, there is no need to wait for the
 * server to finish.
 */
export const sendOnce = async <Data extends object>(
  key: string,
  send: () => Promise<Data | undefined>,
  findResult: () => Promise<Data | null | undefined>,
  retryAfterTimeout = false,
  isIdempotent = false,
): Promise<Data | undefined> => {
  const sessionId = getSessionId();
  const checkOutcome = async () => (sessionId === getSessionId() ? findResult() : undefined);

  let outcome = unconfirmedRequestKeys.has(key) ? await checkOutcome() : null;
  let shouldSkipWait = isIdempotent;
  for (let isLast = false; outcome === null; isLast = true) {
    const startTime = Date.now();
    const response = await send();
    if (sessionId !== getSessionId()) return response;
    if (response) {
      unconfirmedRequestKeys.delete(key);
      return response;
    }
    unconfirmedRequestKeys.add(key);
    const isSlow = Date.now() - startTime > SLOW_RESPONSE_MS;
    outcome = await checkOutcome();
    if (outcome === null && isSlow && !shouldSkipWait) {
      shouldSkipWait = true;
      await new Promise((resolve) => setTimeout(resolve, EXTRA_WAIT_MS));
      outcome = await checkOutcome();
    }
    if (isLast || (isSlow && !retryAfterTimeout)) break;
  }
  if (outcome) unconfirmedRequestKeys.delete(key);
  return outcome ?? undefined;
};
