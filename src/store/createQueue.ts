import { Mutex } from 'async-mutex';
import { getSessionId } from '@/api/session';
import { withTimeout } from '@/utils/withTimeout';

/** Promises of the pending changes, each with its owner, such as a draft's id. */
const pendingChanges = new Map<Promise<unknown>, string>();

/** Makes signing out wait for a change that needs no queue. Returns the same promise. */
export const trackChange = <Result>(change: Promise<Result>, owner = ''): Promise<Result> => {
  pendingChanges.set(change, owner);
  const removeChange = () => void pendingChanges.delete(change);
  change.then(removeChange, removeChange);
  return change;
};

/** Waits for the pending changes of one owner. Resolves to `false` if the user has signed out in the meantime. */
export const waitForQueuedChanges = async (owner: string) => {
  const sessionId = getSessionId();
  const changes = [...pendingChanges].filter(([, changeOwner]) => changeOwner === owner);
  await Promise.allSettled(changes.map(([change]) => change));
  return sessionId === getSessionId();
};

/** Lets code that waits for a promise continue. Android runs no timers in the background, so this uses none. */
const runWaitingCode = async () => {
  for (let i = 0; i < 100; i++) await Promise.resolve();
};

/**
 * Waits until no change is pending, not even one that follows another, such as adding managers to a new watchlist. Gives
 * up if none finishes for `maxPauseMs`.
 */
export const waitForAllChanges = async (maxPauseMs: number) => {
  while (pendingChanges.size) {
    const nextEnd = Promise.race([...pendingChanges.keys()].map((change) => Promise.allSettled([change])));
    if (!(await withTimeout(maxPauseMs, nextEnd))) return;
    await runWaitingCode();
  }
};

/**
 * Creates a queue for changes to the same data on the server. Each change starts after the previous one has succeeded
 * or failed, so it builds on confirmed data. To queue an operation, dispatch it inside the queued function. Changes
 * that are still waiting when the user signs out are dropped, because they would affect the next user's account.
 */
export const createQueue = () => {
  const mutex = new Mutex();
  return <Result>(run: () => Promise<Result>): Promise<Result | undefined> => {
    const sessionId = getSessionId();
    return trackChange(mutex.runExclusive(async () => (sessionId === getSessionId() ? run() : undefined)));
  };
};
