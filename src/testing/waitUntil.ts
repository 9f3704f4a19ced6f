/** Waits until `condition` returns true. Use it for work that an operation starts but doesn't await. */
export const waitUntil = async (condition: () => boolean) => {
  while (!condition()) await new Promise(setImmediate);
};
