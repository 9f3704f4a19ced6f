/** Holds back the next response until `arrive` is called. `responded` resolves once the server has responded. */
export const holdNextResponse = () => {
  const { fetch } = globalThis;
  let arrive = () => {};
  const released = new Promise<void>((resolve) => (arrive = resolve));
  const responded = new Promise<void>((resolve) => {
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...fetchArgs) => {
      const response = await fetch(...fetchArgs);
      resolve();
      await released;
      return response;
    });
  });
  return { responded, arrive };
};
