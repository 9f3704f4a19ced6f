/**
 * Returns a function that creates a value on first use and caches it. All servers of a process share the value, so it
 * must not depend on a server's clock or saved data.
 */
export const lazy = <Value>(create: () => Value) => {
  let cached: { value: Value } | undefined;
  return () => (cached ??= { value: create() }).value;
};

/**
 * Caches the results of `create`. `getKey` returns the cache key, which is the first argument by default. Removes the
 * oldest result when there are more than `limit`.
 */
export const memoize = <Args extends unknown[], Value>(
  limit: number,
  create: (...args: Args) => Value,
  getKey: (...args: Args) => unknown = (...args) => args[0],
) => {
  const values = new Map<unknown, { value: Value }>();
  return (...args: Args): Value => {
    const key = getKey(...args);
    const cached = values.get(key);
    if (cached) return cached.value;
    const value = create(...args);
    values.set(key, { value });
    if (values.size > limit) values.delete(values.keys().next().value);
    return value;
  };
};
