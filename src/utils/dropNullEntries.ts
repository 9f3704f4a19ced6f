const RECORD_FIELDS = ['player', 'game', 'move', 'bid'] as const;
type Entry = Partial<Record<(typeof RECORD_FIELDS)[number] | 'GameId' | 'gameId', unknown>> | null;
/**
 * Whether the entry contains the record. For games, the id is enough because some stats don't include the game itself.
 */
const hasRecord = (entry: Entry, field: (typeof RECORD_FIELDS)[number]) =>
  !!(entry?.[field] || (field === 'game' && (entry?.GameId || entry?.gameId)));

/**
 * Removes `null` entries from all lists in a response. Also removes entries that lack a record which other entries of
 * the list have, such as `player`.
 */
export const dropNullEntries = <Value>(value: Value): Value => {
  if (Array.isArray(value)) {
    const entries = value as Entry[];
    const requiredFields = RECORD_FIELDS.filter((field) => entries.some((entry) => entry?.[field]));
    return entries
      .filter((entry) => entry !== null && requiredFields.every((field) => hasRecord(entry, field)))
      .map(dropNullEntries) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, fieldValue]) => [name, dropNullEntries(fieldValue)]),
  ) as Value;
};
