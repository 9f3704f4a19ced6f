import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import { Errors } from '@/api/errors';
import { hasError, listOf, QBApi, recordOf, type ApiRequest, type ApiResultRecord } from '@/api/QBApi';
import { nextMoment } from './moments';

type Fields = Record<string, unknown>;
interface ApiQuery extends Pick<ApiRequest, 'api' | 'endpoint' | 'method' | 'body'> {
  /** The field without which an answer is none, such as 'info.card'. No list that can be empty: it may be left out then. */
  needs?: string;
  /** It is a list as a whole: anything else is no answer either. */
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
> = async ({ needs, isList = false, ...query }) => {
  const moment = nextMoment();
  const result = await QBApi<object>(query);
  const meta = { timestamp: new Date().toISOString(), moment };
  const data = isList ? listOf(result as ApiResultRecord<unknown[]>) : recordOf(result);
  const part = (needs?.split('.') ?? []).reduce<unknown>((whole, name) => (whole as Fields | undefined)?.[name], data);
  if (data && (isList || part)) return { data, meta };
  return { error: hasError(result) ? result.error : Errors.UnknownFetchError, meta };
};

/**
 * Keeps answers by question for as long as a screen shows them, and a while longer. A family adds its questions from a
 * file of its own, which loads with the first screen that asks:
 * `const teamsApi = apiSlice.injectEndpoints({ endpoints: (build) => ({ getTeamInfo: build.query(…) }) })`.
 * Slices hear of the answers by `queryType`.
 */
export const apiSlice = createApi({ reducerPath: 'api', baseQuery: apiBaseQuery, endpoints: () => ({}) });
