import { config } from '@/platform/config';
import { devDebug } from '@/utils/devDebug';
import { Errors } from './errors';

export const BASE_REQUEST_HEADERS = {
  'Content-Type': 'application/json',
  Accept: 'application/json, text/plain, */*',
};

const TIMEOUT = 12_000;
const LONG_TIMEOUT = 30_000;

export interface HttpAnswer {
  status: number;
  headers: Headers;
  /** Reads the body, however long it takes. It is given up when nothing comes for as long as the headers had. */
  text: () => Promise<string>;
}

/** How phones, browsers and Node say that a request did not get through. */
const NO_NETWORK = /fetch failed|failed to fetch|load failed|network ?error|network request failed/i;
const isWorthRetrying = (error: unknown) => {
  const { message = '' } = (error ?? {}) as Partial<Error>;
  return message === Errors.TimeoutError || NO_NETWORK.test(message);
};

/**
 * Sends a request, and where `retryAllowed` once more when no answer comes: phones lose their network for moments.
 * `path` follows the root of the API. Fails when the last attempt does.
 */
export const executeFetch = async (
  path: string,
  request: RequestInit,
  retryAllowed = true,
  longTimeout = false,
): Promise<HttpAnswer> => {
  const abort = new AbortController();
  const inTime = async <Result>(step: Promise<Result>): Promise<Result> => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, fail) => {
      timer = setTimeout(
        () => {
          fail(new Error(Errors.TimeoutError));
          abort.abort();
        },
        longTimeout ? LONG_TIMEOUT : TIMEOUT,
      );
    });
    return Promise.race([step, late]).finally(() => clearTimeout(timer));
  };
  try {
    const answer = await inTime(fetch(config.apiUrl() + path, { ...request, signal: abort.signal }));
    const text = async () => {
      const reader = answer.body?.getReader();
      if (!reader) return inTime(answer.text());
      const decoder = new TextDecoder();
      let read = '';
      for (;;) {
        const { done, value } = await inTime(reader.read());
        if (done) return read + decoder.decode();
        read += decoder.decode(value, { stream: true });
      }
    };
    return { status: answer.status, headers: answer.headers, text };
  } catch (error) {
    console.error(`[executeFetch] ${path}`, error);
    if (!isWorthRetrying(error)) throw error;
    if (!retryAllowed) {
      console.error(`[executeFetch] query ${path} failed two times, abort`);
      throw new Error(Errors.FailedAfterRetryError, { cause: error });
    }
    devDebug('[executeFetch] retry query');
    return executeFetch(path, request, false, longTimeout);
  }
};
