import { config } from '@/platform/config';
import { Errors } from './errors';

export const BASE_REQUEST_HEADERS = {
  'Content-Type': 'application/json',
  Accept: 'application/json, text/plain, */*',
};

const TIMEOUT_MS = 12_000;
const LONG_TIMEOUT_MS = 30_000;

export interface HttpResponse {
  status: number;
  headers: Headers;
  /** Reads the body. The timeout applies to each chunk, or to the whole body if it can't be streamed. */
  text: () => Promise<string>;
}

/** Matches the messages of network errors in React Native, browsers and Node. */
const NETWORK_ERROR_PATTERN = /fetch failed|failed to fetch|load failed|network ?error|network request failed/i;
const isConnectionError = (error: unknown) => {
  const { message = '' } = (error ?? {}) as Partial<Error>;
  return message === Errors.TimeoutError || NETWORK_ERROR_PATTERN.test(message);
};

/**
 * Sends a request. If `retryAllowed`, it is sent again after a timeout or network error, because phones can lose their
 * connection for a moment. Throws if the last attempt fails. `path` is relative to the root of the API.
 */
export const executeFetch = async (
  path: string,
  request: RequestInit,
  retryAllowed = true,
  longTimeout = false,
): Promise<HttpResponse> => {
  const controller = new AbortController();
  const withTimeout = async <Result>(promise: Promise<Result>): Promise<Result> => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(
        () => {
          reject(new Error(Errors.TimeoutError));
          controller.abort();
        },
        longTimeout ? LONG_TIMEOUT_MS : TIMEOUT_MS,
      );
    });
    return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
  };
  try {
    const response = await withTimeout(fetch(config.apiUrl() + path, { ...request, signal: controller.signal }));
    const text = async () => {
      const reader = response.body?.getReader();
      if (!reader) return withTimeout(response.text());
      const decoder = new TextDecoder();
      let body = '';
      for (;;) {
        const { done, value } = await withTimeout(reader.read());
        if (done) return body + decoder.decode();
        body += decoder.decode(value, { stream: true });
      }
    };
    return { status: response.status, headers: response.headers, text };
  } catch (error) {
    console.error(`[executeFetch] ${path}`, error);
    if (!isConnectionError(error)) throw error;
    if (!retryAllowed) {
      console.error(`[executeFetch] query ${path} failed two times, abort`);
      throw new Error(Errors.FailedAfterRetryError, { cause: error });
    }
    return executeFetch(path, request, false, longTimeout);
  }
};
