import { Mutex } from 'async-mutex';
import { getSessionId } from '@/api/session';

/** Promises of the pending changes, each with its owner, such as a draft's id. */
const pendingChanges = new Map<Promise<unknown>, string>();

/**
 * Waits for all changes queued so far, in every queue, or only for the changes of one `owner`. Resolves to `false` if
 * the user has signed out in the meantime.
 */
export const waitForChanges = async (owner?: string) => {
  const session = getSessionId();
  const changes = [...pendingChanges].filter(([, changeOwner]) => owner === undefined || changeOwner === owner);
  await Promise.allSettled(changes.map(([change]) => change));
  return session === getSessionId();
};

/**
 * Creates a queue for changes to the same data on the server. Each change starts after the previous one has succeeded
 * or failed, so it builds on confirmed data. If an operation has to wait, queue its entire dispatch. Changes that are
 * still waiting when the user signs out are dropped, because they would affect the next user's account.
 */
export const createQueue = () => {
  const mutex = new Mutex();
  return <Result>(run: () => Promise<Result>, owner = ''): Promise<Result | undefined> => {
    const session = getSessionId();
    const change = mutex.runExclusive(async () => (session === getSessionId() ? run() : undefined));
    pendingChanges.set(change, owner);
    const removeChange = () => void pendingChanges.delete(change);
    change.then(removeChange, removeChange);
    return change;
  };
};
