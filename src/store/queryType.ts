import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';

interface Meta<Argument> {
  arg: { endpointName: string; originalArgs: Argument };
  /** With an answer: when it was there, as ISO text, and the number of its question. */
  baseQueryMeta?: { timestamp: string; moment?: number };
  /** Nothing was asked: the answer is there, or on its way. */
  condition?: boolean;
}
type Stage<Payload, Argument> = (action: UnknownAction) => action is PayloadAction<Payload, string, Meta<Argument>>;

export interface QueryType<Result, Argument> {
  /** The endpoint's name. */
  type: string;
  pending: Stage<undefined, Argument>;
  fulfilled: Stage<Result, Argument>;
  rejected: Stage<unknown, Argument>;
}

/**
 * The stages of a request that the cache sends, for slices that keep what it answers:
 * `listen.addMatcher(getTeamInfo.fulfilled, (state, { payload, meta }) => …)`. `name` is the endpoint's.
 */
export const queryType = <Result, Argument = void>(name: string): QueryType<Result, Argument> => {
  const isOf = (meta?: Partial<Meta<Argument>>) => meta?.arg?.endpointName === name && !meta.condition;
  const stage =
    <Payload>(end: string): Stage<Payload, Argument> =>
    (action): action is PayloadAction<Payload, string, Meta<Argument>> =>
      action.type.endsWith(`/${end}`) && isOf(action.meta as Partial<Meta<Argument>> | undefined);
  return {
    type: name,
    pending: stage<undefined>('pending'),
    fulfilled: stage<Result>('fulfilled'),
    rejected: stage<unknown>('rejected'),
  };
};
