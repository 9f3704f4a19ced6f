import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import { Errors } from '@/api/errors';
import { hasError, getList, QBApi, getData, type ApiRequest, type ApiResultRecord } from '@/api/QBApi';
import { nextSequenceNumber } from './sequence';

type JsonObject = Record<string, unknown>;
interface ApiQuery extends Pick<ApiRequest, 'api' | 'endpoint' | 'method' | 'body'> {
  /**
   * Path of a field that every valid response contains, such as 'info.card'. Don't name a list that can be empty,
   * because the server may omit it, or a number that can be 0, because 0 counts as missing.
   */
  requiredField?: string;
  /** Whether the response must be a list. */
  isList?: boolean;
}

/**
 * Sends the request of an endpoint. Never throws. Failures, and responses without a body or the required field, are
 * returned as the error of the cache entry. `timestamp` is when the response arrived, and `sequence` is the request's
 * sequence number.
 */
const apiBaseQuery: BaseQueryFn<ApiQuery, unknown, unknown, object, { timestamp: string; sequence: number }> = async ({
  requiredField,
  isList = false,
  ...query
}) => {
  const sequence = nextSequenceNumber();
  const result = await QBApi<object>(query);
  const meta = { timestamp: new Date().toISOString(), sequence };
  const data = isList ? getList(result as ApiResultRecord<unknown[]>) : getData(result);
  const requiredValue = (requiredField?.split('.') ?? []).reduce<unknown>(
    (value, name) => (value as JsonObject | undefined)?.[name],
    data,
  );
  if (data && (isList || requiredValue)) return { data, meta };
  return { error: hasError(result) ? result.error : Errors.UnknownFetchError, meta };
};

/**
 * Cache of server responses, kept while a screen uses them and, by default, for a minute after. Each feature adds its
 * endpoints in its own file, which is loaded with the first screen that needs it:
 * `const teamsApi = apiSlice.injectEndpoints({ endpoints: (build) => ({ getTeamInfo: build.query(…) }) })`.
 * Slices can store the responses with the help of `createQueryType`.
 */
export const apiSlice = createApi({ reducerPath: 'api', baseQuery: apiBaseQuery, endpoints: () => ({}) });
