import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';

interface QueryMeta<Argument> {
  arg: { endpointName: string; originalArgs: Argument };
  /**
   * Time of the response as an ISO string, and the request's sequence number. Missing until the response has arrived.
   */
  baseQueryMeta?: { timestamp: string; sequence?: number };
  /** True if no request was sent, because the data is already cached or being fetched. */
  condition?: boolean;
}
type ActionMatcher<Payload, Argument> = (
  action: UnknownAction,
) => action is PayloadAction<Payload, string, QueryMeta<Argument>>;

export interface QueryType<Result, Argument> {
  /** The endpoint's name. */
  type: string;
  pending: ActionMatcher<undefined, Argument>;
  fulfilled: ActionMatcher<Result, Argument>;
  rejected: ActionMatcher<unknown, Argument>;
}

/**
 * Returns matchers for the actions of an RTK Query endpoint, for slices that store its responses:
 * `builder.addMatcher(getTeamInfo.fulfilled, (state, { payload, meta }) => …)`
 */
export const createQueryType = <Result, Argument = void>(name: string): QueryType<Result, Argument> => {
  const isFromEndpoint = (meta?: Partial<QueryMeta<Argument>>) => meta?.arg?.endpointName === name && !meta.condition;
  const createMatcher =
    <Payload>(suffix: string): ActionMatcher<Payload, Argument> =>
    (action): action is PayloadAction<Payload, string, QueryMeta<Argument>> =>
      action.type.endsWith(`/${suffix}`) && isFromEndpoint(action.meta as Partial<QueryMeta<Argument>> | undefined);
  return {
    type: name,
    pending: createMatcher<undefined>('pending'),
    fulfilled: createMatcher<Result>('fulfilled'),
    rejected: createMatcher<unknown>('rejected'),
  };
};
