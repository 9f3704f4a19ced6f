import type { QueryActionCreatorResult } from '@reduxjs/toolkit/query';
import { apiSlice } from './apiSlice';
import type { PlainOperation } from './store';

type Initiate = (asked: unknown, options: object) => PlainOperation<QueryActionCreatorResult<never>>;

/**
 * For a screen that cannot draw what it was answered: asks again for whatever open screens show of the request cache, and
 * forgets the rest.
 */
export const askAllAnew = (): PlainOperation => async (dispatch, getState) => {
  const { queries, subscriptions } = getState().api;
  const endpoints = apiSlice.endpoints as Record<string, { initiate: Initiate }>;
  const asked = Object.entries(queries).map(([queryCacheKey, held]) => {
    const initiate = held?.endpointName && endpoints[held.endpointName]?.initiate;
    if (initiate && Object.keys(subscriptions[queryCacheKey] ?? {}).length)
      return dispatch(initiate(held.originalArgs, { subscribe: false, forceRefetch: true }));
    dispatch(apiSlice.internalActions.removeQueryResult({ queryCacheKey: queryCacheKey as never }));
    return undefined;
  });
  await Promise.all(asked);
};
