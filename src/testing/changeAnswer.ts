/** Lets the next answer of an endpoint go through `change`, which may hold it up or spoil it. */
export const changeAnswer = (endpoint: string, change: (record: any) => unknown) => {
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (...asked) => {
    const isMeant = typeof asked[0] === 'string' && asked[0].includes(endpoint);
    if (isMeant) globalThis.fetch = realFetch;
    const answer = await realFetch(...asked);
    if (!isMeant) return answer;
    const record: unknown = await answer.json();
    await change(record);
    return new Response(JSON.stringify(record), answer);
  };
};
