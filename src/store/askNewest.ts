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
