const isGap = (entry: unknown) =>
  entry === null || (typeof entry === 'object' && (entry as { player?: unknown }).player === null);

/** An answer without those entries of its lists that are nothing, or a player without his record. */
export const withoutGaps = <Value>(value: Value): Value => {
  if (Array.isArray(value)) return value.filter((entry) => !isGap(entry)).map(withoutGaps) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, withoutGaps(part)])) as Value;
};
