/**
 * Returns a function that checks whether a value has the same type as the sample, including all of the sample's fields.
 * Use it for stored values, which may have been written by another version of the app. In a sample, `null` accepts any
 * value and an empty array accepts any array. A function in the sample is called with the value to check it.
 */
export const hasTypeOf =
  (sample: unknown) =>
  (value: unknown): boolean => {
    if (sample === null || sample === undefined) return true;
    if (typeof sample === 'function') return (sample as (value: unknown) => boolean)(value);
    if (Array.isArray(sample))
      return Array.isArray(value) && (!sample.length || value.every((item) => hasTypeOf(sample[0])(item)));
    if (typeof sample !== 'object') return typeof value === typeof sample;
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
    const fields = value as Record<string, unknown>;
    return Object.entries(sample).every(([name, field]) => hasTypeOf(field)(fields[name]));
  };

/** Like `hasTypeOf`, but the record may lack some of the sample's fields. */
export const hasPartialTypeOf =
  (sample: object) =>
  (value: unknown): boolean => {
    const fields = new Map<string, unknown>(Object.entries(sample));
    return (
      hasTypeOf({})(value) &&
      Object.entries(value as object).every(([name, field]) => hasTypeOf(fields.get(name))(field))
    );
  };

/** Returns a function that checks whether a value belongs to an enum. */
export const isOneOf =
  (values: object) =>
  (value: unknown): boolean =>
    Object.values(values).includes(value);
