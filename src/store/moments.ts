import { isAction, type Middleware } from '@reduxjs/toolkit';

/*
 * Whoever answers last need not know best: an answer can be on its way for seconds. So everything that is asked of the
 * server or heard of has a number, in one row: a question when it is asked, whatever nobody asked for when it is there.
 * The higher number knows better. `recordCache` keeps to it for each record, `switches` for what the manager sets.
 */

let last = 0;
/** Clocks jump, and in tests they stand still: this counts. */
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
/** How new its news is: the number of the question, or that of the arrival where nobody has asked. */
export const momentOf = (action: object) => {
  const { baseQueryMeta, requestId, heard } = metaOf(action) ?? {};
  return baseQueryMeta?.moment ?? (Number(requestId) || heard);
};
