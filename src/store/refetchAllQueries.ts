import type { QueryActionCreatorResult } from '@reduxjs/toolkit/query';
import { isStale } from '@/utils/isStale';
import { apiSlice } from './apiSlice';
import type { AppThunk } from './store';

type RequestInitiator = (requests: unknown, options: object) => AppThunk<QueryActionCreatorResult<never>>;

/**
 * Refetches all cached requests that open screens use, and removes the others from the cache. With `staleOnly`, only
 * outdated responses are refetched or removed.
 */
export const refetchAllQueries =
  ({ staleOnly = false } = {}): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { queries, subscriptions } = getState().api;
    const endpoints = apiSlice.endpoints as Record<string, { initiate: RequestInitiator }>;
    const requests = Object.entries(queries).map(async ([queryCacheKey, query]) => {
      if (staleOnly && !isStale(query?.fulfilledTimeStamp ?? query?.startedTimeStamp)) return undefined;
      const initiate = query?.endpointName && endpoints[query.endpointName]?.initiate;
      if (initiate && Object.keys(subscriptions[queryCacheKey] ?? {}).length)
        return dispatch(initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
      dispatch(apiSlice.internalActions.removeQueryResult({ queryCacheKey: queryCacheKey as never }));
      return undefined;
    });
    return Promise.all(requests);
  };
