/** Answers what nobody has described with nothing, as a part of the phone does that has nothing to tell. */
export const silent = <Known extends object>(known: Known): Known =>
  new Proxy(known, {
    get: (target, name) => {
      if (name in target || typeof name === 'symbol' || name === 'then' || name === 'toJSON')
        return Reflect.get(target, name);
      const answer = () => (name.endsWith('Async') ? Promise.resolve(null) : undefined);
      Reflect.set(target, name, answer);
      return answer;
    },
  });

/** The parts of the phone by name, each made when it is first asked for. */
export const partsOf = (known: Record<string, object>, absent: string[], make = (part: object) => part) => {
  const made = new Map<string, object>();
  return (name: string) => {
    if (absent.includes(name)) return null;
    if (!made.has(name)) made.set(name, silent(make(known[name] ?? {})));
    return made.get(name);
  };
};
