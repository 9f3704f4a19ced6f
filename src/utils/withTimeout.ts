/** Resolves to the promise's result, or to `undefined` if that takes longer than `ms` milliseconds. */
export const withTimeout = <Result>(ms: number, promise: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<undefined>((resolve) => (timer = setTimeout(() => resolve(undefined), ms)));
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
};
