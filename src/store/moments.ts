import { isAction, type Middleware } from '@reduxjs/toolkit';

// Whoever answers last need not know best: an answer can be on its way for seconds. So everything has a number, in one
// row: what was asked for that of its question, what is heard without having been asked for that of its arrival, such as
// an event or a press. The higher number knows better. `recordCache` keeps to it for each record, and `switches` for
// what the manager sets in other slices.
// An event that seems to take something back has none: it may be late, or a correction, and the next answer is to decide.

let last = 0;
/** It counts, since clocks jump, and stand still in tests. */
export const nextMoment = () => ++last;

interface Meta {
  /** Of an operation: the number of its question. */
  requestId?: string;
  /** Of a request of the cache. */
  baseQueryMeta?: { moment?: number };
  heard?: number;
}
const metaOf = (action: object) => (action as { meta?: Meta }).meta;

/** Gives each action the number of its arrival. */
export const numberArrivals: Middleware = () => (next) => (action) =>
  next(isAction(action) ? { ...action, meta: { ...metaOf(action), heard: nextMoment() } } : action);

export const arrivalOf = (action: object) => metaOf(action)?.heard;
/** How new it is what an action tells. */
export const momentOf = (action: object) => {
  const { baseQueryMeta, requestId, heard } = metaOf(action) ?? {};
  return baseQueryMeta?.moment ?? (Number(requestId) || heard);
};
