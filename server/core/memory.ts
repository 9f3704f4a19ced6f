/** Made at the first need, and kept: what follows from the seed alone is the same for every server of a process. */
export const once = <Value>(make: () => Value) => {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
};

/** Made once for each key. The oldest values go when there are more than `limit`. */
export const remembered = <Input, Value>(
  limit: number,
  make: (input: Input) => Value,
  keyOf: (input: Input) => unknown = (input) => input,
) => {
  const values = new Map<unknown, { value: Value }>();
  return (input: Input): Value => {
    const key = keyOf(input);
    const known = values.get(key);
    if (known) return known.value;
    const value = make(input);
    values.set(key, { value });
    if (values.size > limit) values.delete(values.keys().next().value);
    return value;
  };
};
