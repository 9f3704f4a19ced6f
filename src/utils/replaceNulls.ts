/**
 * Sets `null` fields to `undefined` so that default values apply to them. This function modifies the object itself. The
 * `in` operator still finds these fields, so `getDataWithList` can distinguish an empty list, sent as `null`, from a
 * missing one. Arrays keep their `null` entries because their index may have a meaning, such as a gameweek without a
 * lineup.
 */
export const replaceNulls = (value: unknown) => {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) return value.forEach(replaceNulls);
  const fields = value as Record<string, unknown>;
  for (const fieldName in fields) {
    if (fields[fieldName] === null) fields[fieldName] = undefined;
    else replaceNulls(fields[fieldName]);
  }
};
