/**
 * Gives a test for values that an earlier run, or another version of the app, has left: they must be of the same kind as
 * the sample, in all its parts. A sample of null, or an empty list, says nothing of what may stand there; a test in a
 * sample's place decides by itself.
 */
export const isLike =
  (sample: unknown) =>
  (value: unknown): boolean => {
    if (sample === null || sample === undefined) return true;
    if (typeof sample === 'function') return (sample as (value: unknown) => boolean)(value);
    if (Array.isArray(sample))
      return Array.isArray(value) && (!sample.length || value.every((item) => isLike(sample[0])(item)));
    if (typeof sample !== 'object') return typeof value === typeof sample;
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
    const parts = value as Record<string, unknown>;
    return Object.entries(sample).every(([name, part]) => isLike(part)(parts[name]));
  };

/** The same for a record that may hold only some parts of the sample. */
export const isPartOf =
  (sample: object) =>
  (value: unknown): boolean => {
    const parts = new Map<string, unknown>(Object.entries(sample));
    return isLike({})(value) && Object.entries(value as object).every(([name, part]) => isLike(parts.get(name))(part));
  };

/** The same for an enumeration. */
export const isOneOf =
  (values: object) =>
  (value: unknown): boolean =>
    Object.values(values).includes(value);
