/** Waits for what an operation has started on its own. */
export const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise(setImmediate);
};
