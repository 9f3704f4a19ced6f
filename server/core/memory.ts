/** Made at the first need, and kept: what follows from the seed alone is the same for every server of a process. */
export const once = <Value>(make: () => Value) => {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
};

/**
 * Made once for each key, which is the first argument unless `keyOf` says more. The oldest values go when there are more
 * than `limit`.
 */
export const remembered = <Args extends unknown[], Value>(
  limit: number,
  make: (...args: Args) => Value,
  keyOf: (...args: Args) => unknown = (...args) => args[0],
) => {
  const values = new Map<unknown, { value: Value }>();
  return (...args: Args): Value => {
    const key = keyOf(...args);
    const known = values.get(key);
    if (known) return known.value;
    const value = make(...args);
    values.set(key, { value });
    if (values.size > limit) values.delete(values.keys().next().value);
    return value;
  };
};
