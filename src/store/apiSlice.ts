import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import { Errors } from '@/api/errors';
import { hasError, QBApi, recordOf, type ApiRequest } from '@/api/QBApi';
import { nextMoment } from './moments';

interface ApiQuery extends Pick<ApiRequest, 'api' | 'endpoint' | 'method' | 'body'> {
  /** The field without which an answer is none. */
  needs?: string;
  /** It is a list, and null where that is empty. */
  nullIsEmpty?: boolean;
  /** Anything but a list is no answer either. */
  isList?: boolean;
}

/**
 * Never throws: what fails becomes the error of the cache entry, and so does an answer without a body. `timestamp` is
 * when the answer was there, `moment` the number of the question.
 */
export const apiBaseQuery: BaseQueryFn<
  ApiQuery,
  unknown,
  unknown,
  object,
  { timestamp: string; moment: number }
> = async ({ needs, nullIsEmpty = false, isList = false, ...query }) => {
  const moment = nextMoment();
  const result = await QBApi<object>(query);
  const meta = { timestamp: new Date().toISOString(), moment };
  const data = recordOf(result);
  const isThere =
    !needs || (nullIsEmpty ? data && needs in data : (data as Record<string, unknown> | undefined)?.[needs]);
  const isWhole = isList ? Array.isArray(data) : data && isThere;
  if (isWhole) return { data, meta };
  return { error: hasError(result) ? result.error : Errors.UnknownFetchError, meta };
};

/**
 * Keeps answers by question for as long as a screen shows them, and a while longer. A family adds its questions from a
 * file of its own, which loads with the first screen that asks:
 * `const teamsApi = apiSlice.injectEndpoints({ endpoints: (build) => ({ getTeamInfo: build.query(…) }) })`.
 * Slices hear of the answers by `queryType`.
 */
export const apiSlice = createApi({ reducerPath: 'api', baseQuery: apiBaseQuery, endpoints: () => ({}) });
