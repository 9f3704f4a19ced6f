/** Returns the native module, with methods that do nothing in place of those that it doesn't define. */
export const withEmptyMethods = <Module extends object>(defined: Module): Module =>
  new Proxy(defined, {
    get: (target, name) => {
      if (name in target || typeof name === 'symbol' || name === 'then' || name === 'toJSON')
        return Reflect.get(target, name);
      const emptyMethod = () => (name.endsWith('Async') ? Promise.resolve(null) : undefined);
      Reflect.set(target, name, emptyMethod);
      return emptyMethod;
    },
  });

/** Returns a function that finds native modules by name, and creates each one on first use. */
export const createModuleFinder = (
  defined: Record<string, object>,
  missing: string[],
  create = (module: object) => module,
) => {
  const created = new Map<string, object>();
  return (name: string) => {
    if (missing.includes(name)) return null;
    if (!created.has(name)) created.set(name, withEmptyMethods(create(defined[name] ?? {})));
    return created.get(name);
  };
};
