import { createSessionSet, currentSession } from './session';

/** After so long without an answer, the server may still be at work on what it was asked for. */
const SLOW = 5000;
/** How much longer it is given then. */
const MORE_TIME = 10_000;

/** The wishes that got no answer and were not found: the server may have seen to them since. */
const unanswered = createSessionSet();

/**
 * For what would be done twice if it were sent twice. Where no answer comes, it looks whether it was done, and sends it
 * again only if it wasn't. The next request for the same wish looks first: it may be a second press. Gives nothing while
 * the outcome isn't known.
 *
 * @param wish What is asked for, the same at a second press.
 * @param send Gives the answer, or nothing if none came.
 * @param findDone Gives the answer that was lost, null if nothing was done, and undefined while that isn't known.
 * @param isPatient Sends it again also after a long silence. Else the manager, who waits for it, is told first.
 * @param isHarmless Done twice it is the same as once: nobody need wait for a server that may still be at work.
 */
export const sendOnce = async <Answer extends object>(
  wish: string,
  send: () => Promise<Answer | undefined>,
  findDone: () => Promise<Answer | null | undefined>,
  isPatient = false,
  isHarmless = false,
): Promise<Answer | undefined> => {
  const session = currentSession();
  const look = async () => (session === currentSession() ? findDone() : undefined);

  let done = unanswered.has(wish) ? await look() : null;
  let hasWaited = isHarmless;
  for (let isLast = false; done === null; isLast = true) {
    const began = Date.now();
    const answer = await send();
    if (session !== currentSession()) return answer;
    if (answer) {
      unanswered.delete(wish);
      return answer;
    }
    unanswered.add(wish);
    const isSlow = Date.now() - began > SLOW;
    done = await look();
    if (done === null && isSlow && !hasWaited) {
      hasWaited = true;
      await new Promise((resolve) => setTimeout(resolve, MORE_TIME));
      done = await look();
    }
    if (isLast || (isSlow && !isPatient)) break;
  }
  if (done) unanswered.delete(wish);
  return done ?? undefined;
};
