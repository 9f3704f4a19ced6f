import { currentSession } from '@/api/session';

interface Asked {
  by: string;
}
const newest = new Map<string, Asked>();

/** Gives a function that tells who has asked the question since, or nothing while nobody has. */
export const followNewest = (question: string) => {
  const asked = newest.get(question);
  return (): Asked | undefined => {
    const last = newest.get(question);
    return last === asked ? undefined : last;
  };
};

/**
 * For what may be asked again before it is answered, such as a search while one types:
 * `const outdated = askNewest('playerSearch')`, then the request, then `if (outdated()) return`.
 * `outdated` gives who has asked the same since, or nothing while the question is the newest of its name.
 */
export const askNewest = (question: string, by = '') => {
  newest.set(question, { by });
  return followNewest(question);
};

/** For every change that the server accepts: what was asked about its subject before that is out of date. */
export const noteChange = (subject: string) => void askNewest(subject);

/**
 * Asks again when its subject was changed meanwhile: the answer could be from before, and would take the change back.
 * After a sign-out nobody asks any more.
 */
export const askUnchanged = async <Answer>(subject: string, ask: () => Promise<Answer>): Promise<Answer> => {
  const changed = followNewest(subject);
  const session = currentSession();
  const answer = await ask();
  return changed() && session === currentSession() ? askUnchanged(subject, ask) : answer;
};
