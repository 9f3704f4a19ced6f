import { Mutex } from 'async-mutex';
import { currentSession } from '@/api/session';

/** With what each of them belongs to, such as a draft. */
const underWay = new Map<Promise<unknown>, string>();

/**
 * Waits until every change has ended that was asked for so far, in all queues, or every one of an `owner`. False once the
 * manager has signed out.
 */
export const changesEnded = async (owner?: string) => {
  const session = currentSession();
  const changes = [...underWay].filter(([, one]) => owner === undefined || one === owner);
  await Promise.allSettled(changes.map(([change]) => change));
  return session === currentSession();
};

/**
 * Gives a queue for what changes the same thing on the server: each change begins once the one before has ended, refused
 * or not, and so starts from what is then confirmed. Where an operation is to wait, let the queue run its whole dispatch.
 * What still waits when the manager signs out never begins: it would change the next one's account.
 */
export const createQueue = () => {
  const lock = new Mutex();
  return <Result>(run: () => Promise<Result>, owner = ''): Promise<Result | undefined> => {
    const session = currentSession();
    const change = lock.runExclusive(async () => (session === currentSession() ? run() : undefined));
    underWay.set(change, owner);
    const forget = () => void underWay.delete(change);
    change.then(forget, forget);
    return change;
  };
};
