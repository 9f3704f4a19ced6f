import { QBApi, type ApiResultRecord } from './QBApi';
import { getSessionId } from './session';

interface PrefetchedRequest {
  sessionId: number;
  time: number;
  response: Promise<ApiResultRecord<object>>;
}
const prefetchedRequests = new Map<string, PrefetchedRequest>();
/** Prefetched responses that are older than this aren't used. */
const PREFETCH_MAX_AGE_MS = 10_000;

/**
 * Sends a request before its response is needed, for example while the app starts. `takePrefetchedResponse` returns the
 * response.
 */
export const prefetch = (endpoint: string) => {
  const response = QBApi<object>({ endpoint, retry: false });
  prefetchedRequests.set(endpoint, { sessionId: getSessionId(), time: Date.now(), response });
};

/** Returns the prefetched response. If there is none that can still be used, sends the request now. */
export const takePrefetchedResponse = async <Data extends object>(endpoint: string): Promise<ApiResultRecord<Data>> => {
  const { sessionId, time, response } = prefetchedRequests.get(endpoint) ?? {};
  prefetchedRequests.delete(endpoint);
  if (response && sessionId === getSessionId() && Date.now() - (time ?? 0) < PREFETCH_MAX_AGE_MS) {
    const result = (await response) as ApiResultRecord<Data>;
    if (result.status !== 401) return result; // after a 401, the request below renews the session
  }
  return QBApi<Data>({ endpoint });
};
