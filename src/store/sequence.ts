import { isAction, type Middleware } from '@reduxjs/toolkit';

// Responses can arrive out of order. To recognize the newest data, responses, events and confirmed changes are numbered
// in one sequence. A response gets its number when its request is sent, everything else when it arrives. The data with
// the higher number wins. `recordCache` compares the numbers for each record, `userChanges` for what the user sets in
// other slices. An event that seems to undo a change may be late, or it may be a correction. It is applied without a
// number, so that the next response decides.

let lastSequenceNumber = 0;
/**
 * Returns the next number of the sequence. A counter is used instead of a timestamp, because a device's clock can jump,
 * and tests freeze the time.
 */
export const nextSequenceNumber = () => ++lastSequenceNumber;

interface ActionMeta {
  /** Sequence number of an operation's request. */
  requestId?: string;
  /** Contains the sequence number of a query's request. Set by the base query of the request cache. */
  baseQueryMeta?: { sequence?: number };
  arrival?: number;
}
const getActionMeta = (action: object) => (action as { meta?: ActionMeta }).meta;

/** Middleware that adds an arrival number to the `meta` of each dispatched action. */
export const addArrivalNumbers: Middleware = () => (next) => (action) =>
  next(isAction(action) ? { ...action, meta: { ...getActionMeta(action), arrival: nextSequenceNumber() } } : action);

export const getArrivalNumber = (action: object) => getActionMeta(action)?.arrival;
/** Returns the sequence number that tells how recent the action's data is. */
export const getSequenceNumber = (action: object) => {
  const { baseQueryMeta, requestId, arrival } = getActionMeta(action) ?? {};
  return baseQueryMeta?.sequence ?? (Number(requestId) || arrival);
};
