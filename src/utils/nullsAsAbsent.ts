/**
 * The server leaves out what it doesn't know, or says null: the same to it, but not to a default value. So the fields of
 * an answer that are null become undefined, right in it; `in` still finds their names. A list keeps its nulls: there the place may mean something,
 * such as a gameweek without a lineup.
 */
export const nullsAsAbsent = (value: unknown) => {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) return value.forEach(nullsAsAbsent);
  const fields = value as Record<string, unknown>;
  for (const name in fields) {
    if (fields[name] === null) fields[name] = undefined;
    else nullsAsAbsent(fields[name]);
  }
};
