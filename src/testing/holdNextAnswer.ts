/** Holds up the next answer on its way: `given` ends when the server has given it, and it is there after `arrive()`. */
export const holdNextAnswer = () => {
  const { fetch } = globalThis;
  let arrive = () => {};
  const arrived = new Promise<void>((done) => (arrive = done));
  const given = new Promise<void>((done) => {
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      const answer = await fetch(...request);
      done();
      await arrived;
      return answer;
    });
  });
  return { given, arrive };
};
