import { isAction, type Middleware } from '@reduxjs/toolkit';

// Responses can arrive out of order, because a request may take seconds. To recognize the newest data, everything is
// numbered in one sequence: a response when its request is sent, anything else, such as an event or a tap, when it
// arrives. The data with the higher number wins. `recordCache` compares the numbers for each record, `userChanges` for
// what the user sets in other slices.
// An event that seems to undo something may be late or a correction. It is applied without a number, so that the next
// response decides.

let lastNumber = 0;
/** Uses a counter instead of a timestamp, because a device's clock can jump, and tests freeze the time. */
export const nextSequenceNumber = () => ++lastNumber;

interface ActionMeta {
  /** Sequence number of an operation's request. */
  requestId?: string;
  /** Set by the base query of the request cache. */
  baseQueryMeta?: { sequence?: number };
  arrival?: number;
}
const getMeta = (action: object) => (action as { meta?: ActionMeta }).meta;

/** Adds a sequence number to each dispatched action. */
export const numberActions: Middleware = () => (next) => (action) =>
  next(isAction(action) ? { ...action, meta: { ...getMeta(action), arrival: nextSequenceNumber() } } : action);

export const getArrivalNumber = (action: object) => getMeta(action)?.arrival;
/** Returns the sequence number that tells how recent the action's data is. */
export const getSequenceNumber = (action: object) => {
  const { baseQueryMeta, requestId, arrival } = getMeta(action) ?? {};
  return baseQueryMeta?.sequence ?? (Number(requestId) || arrival);
};
