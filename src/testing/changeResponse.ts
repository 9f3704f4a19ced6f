/** Passes the body of an endpoint's next response to `change`, which may delay or modify it. */
export const changeResponse = (endpoint: string, change: (body: any) => unknown) => {
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (...fetchArgs) => {
    const isMatch = typeof fetchArgs[0] === 'string' && fetchArgs[0].includes(endpoint);
    if (isMatch) globalThis.fetch = realFetch;
    const response = await realFetch(...fetchArgs);
    if (!isMatch) return response;
    const body: unknown = await response.json();
    await change(body);
    return new Response(JSON.stringify(body), response);
  };
};
