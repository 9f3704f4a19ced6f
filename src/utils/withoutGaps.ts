/** What an entry is about. Where others of its list have it, one without it tells nothing. */
const SUBJECTS = ['player', 'game', 'move', 'bid'] as const;
type Entry = Partial<Record<(typeof SUBJECTS)[number], unknown>> | null;

/** An answer without the entries of its lists that are nothing, such as a player without his record. */
export const withoutGaps = <Value>(value: Value): Value => {
  if (Array.isArray(value)) {
    const entries = value as Entry[];
    const named = SUBJECTS.filter((subject) => entries.some((entry) => entry?.[subject]));
    return entries
      .filter((entry) => entry !== null && named.every((subject) => entry[subject]))
      .map(withoutGaps) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, withoutGaps(part)])) as Value;
};
