import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';

interface Meta<Argument> {
  arg: { endpointName: string; originalArgs: Argument };
  /** With an answer: when it was there, as ISO text, and the number of its question. */
  baseQueryMeta?: { timestamp: string; moment?: number };
  /** Nothing was asked: the answer is there, or on its way. */
  condition?: boolean;
}
type Moment<Payload, Argument> = (action: UnknownAction) => action is PayloadAction<Payload, string, Meta<Argument>>;

export interface QueryType<Result, Argument> {
  /** The endpoint's name. */
  type: string;
  pending: Moment<undefined, Argument>;
  fulfilled: Moment<Result, Argument>;
  rejected: Moment<unknown, Argument>;
}

/**
 * The moments of a request that the cache sends, for slices that keep what it answers:
 * `listen.addMatcher(getTeamInfo.fulfilled, (state, { payload, meta }) => …)`. `name` is the endpoint's.
 */
export const queryType = <Result, Argument = void>(name: string): QueryType<Result, Argument> => {
  const isOf = (meta?: Partial<Meta<Argument>>) => meta?.arg?.endpointName === name && !meta.condition;
  const moment =
    <Payload>(end: string): Moment<Payload, Argument> =>
    (action): action is PayloadAction<Payload, string, Meta<Argument>> =>
      action.type.endsWith(`/${end}`) && isOf(action.meta as Partial<Meta<Argument>> | undefined);
  return {
    type: name,
    pending: moment<undefined>('pending'),
    fulfilled: moment<Result>('fulfilled'),
    rejected: moment<unknown>('rejected'),
  };
};
