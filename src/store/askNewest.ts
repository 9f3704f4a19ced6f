interface Asked {
  by: string;
}
const newest = new Map<string, Asked>();

/**
 * For what may be asked again before it is answered, such as a search while one types:
 * `const outdated = askNewest('playerSearch')`, then the request, then `if (outdated()) return`.
 * `outdated` gives who has asked the same since, or nothing while the question is the newest of its name.
 */
export const askNewest = (question: string, by = '') => {
  const asked: Asked = { by };
  newest.set(question, asked);
  return (): Asked | undefined => {
    const last = newest.get(question);
    return last === asked ? undefined : last;
  };
};
