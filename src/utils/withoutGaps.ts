/** What an entry is about. Where others of its list have it, one without it tells nothing. */
const SUBJECTS = ['player', 'game', 'move', 'bid'] as const;
type Entry = Partial<Record<(typeof SUBJECTS)[number] | 'GameId' | 'gameId', unknown>> | null;
/** Statistics name their game by themselves, so that they tell something also without its record. */
const isAbout = (entry: Entry, subject: (typeof SUBJECTS)[number]) =>
  !!(entry?.[subject] || (subject === 'game' && (entry?.GameId || entry?.gameId)));

/** An answer without the entries of its lists that are nothing, such as a player without his record. */
export const withoutGaps = <Value>(value: Value): Value => {
  if (Array.isArray(value)) {
    const entries = value as Entry[];
    const named = SUBJECTS.filter((subject) => entries.some((entry) => entry?.[subject]));
    return entries
      .filter((entry) => entry !== null && named.every((subject) => isAbout(entry, subject)))
      .map(withoutGaps) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, withoutGaps(part)])) as Value;
};
