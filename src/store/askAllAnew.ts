import type { QueryActionCreatorResult } from '@reduxjs/toolkit/query';
import { isOldAnswer } from '@/utils/isOldAnswer';
import { apiSlice } from './apiSlice';
import type { PlainOperation } from './store';

type Initiate = (asked: unknown, options: object) => PlainOperation<QueryActionCreatorResult<never>>;

/**
 * Asks again for whatever open screens show of the request cache, and forgets the rest. For a screen that cannot draw what
 * it was answered; with `oldOnly` for what has grown old, which stays until the new is there.
 */
export const askAllAnew =
  ({ oldOnly = false } = {}): PlainOperation<Promise<unknown>> =>
  (dispatch, getState) => {
    const { queries, subscriptions } = getState().api;
    const endpoints = apiSlice.endpoints as Record<string, { initiate: Initiate }>;
    const asked = Object.entries(queries).map(async ([queryCacheKey, held]) => {
      if (oldOnly && !isOldAnswer(held?.fulfilledTimeStamp ?? held?.startedTimeStamp)) return undefined;
      const initiate = held?.endpointName && endpoints[held.endpointName]?.initiate;
      if (initiate && Object.keys(subscriptions[queryCacheKey] ?? {}).length)
        return dispatch(initiate(held.originalArgs, { subscribe: false, forceRefetch: true }));
      dispatch(apiSlice.internalActions.removeQueryResult({ queryCacheKey: queryCacheKey as never }));
      return undefined;
    });
    return Promise.all(asked);
  };
