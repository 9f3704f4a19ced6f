/** Makes a value for each key when it is first asked for, and gives the same one from then on. */
export const oncePerKey = <Value>(make: (key: string) => Value) => {
  const known = new Map<string, Value>();
  return (key: string): Value => {
    if (!known.has(key)) known.set(key, make(key));
    return known.get(key) as Value;
  };
};
