/** Lets the server do what is asked next of an endpoint, and loses its answers on their way. Without one, of any. */
export const loseAnswers = (endpoint = '', count = 1) => {
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (...asked) => {
    const answer = await realFetch(...asked);
    if (typeof asked[0] !== 'string' || !asked[0].includes(endpoint)) return answer;
    if (!--count) globalThis.fetch = realFetch;
    throw new TypeError('fetch failed');
  };
};
