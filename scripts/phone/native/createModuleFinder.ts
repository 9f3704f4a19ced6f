/** Returns the native module with empty methods in place of those that it doesn't define. */
export const addEmptyMethods = <Module extends object>(defined: Module): Module =>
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
  missingModules: string[],
  create = (module: object) => module,
) => {
  const createdModules = new Map<string, object>();
  return (name: string) => {
    if (missingModules.includes(name)) return null;
    if (!createdModules.has(name)) createdModules.set(name, addEmptyMethods(create(defined[name] ?? {})));
    return createdModules.get(name);
  };
};
