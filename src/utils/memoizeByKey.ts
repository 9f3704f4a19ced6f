/** Returns a function that creates a value when its key is first used, and returns the same value from then on. */
export const memoizeByKey = <Value>(createValue: (key: string) => Value) => {
  const cache = new Map<string, Value>();
  return (key: string): Value => {
    if (!cache.has(key)) cache.set(key, createValue(key));
    return cache.get(key) as Value;
  };
};
