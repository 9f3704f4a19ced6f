/**
 * Lets the server process the next `count` requests to an endpoint, but makes them fail as if the connection was lost
 * before the response arrived. An empty `endpoint` matches all requests.
 */
export const dropResponses = (endpoint = '', count = 1) => {
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (...fetchArgs) => {
    const response = await realFetch(...fetchArgs);
    if (typeof fetchArgs[0] !== 'string' || !fetchArgs[0].includes(endpoint)) return response;
    if (!--count) globalThis.fetch = realFetch;
    throw new TypeError('fetch failed');
  };
};
