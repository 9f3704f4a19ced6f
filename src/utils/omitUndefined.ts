/** Removes fields that are `undefined`, so that they don't overwrite other values in a merge. */
export const omitUndefined = <Value extends object>(record: Value): Value =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Value;
