/** Like a map of these entries, but each key keeps all of its values. */
export const grouped = <Key, Value>(entries: Iterable<readonly [Key, Value]>) => {
  const groups = new Map<Key, Value[]>();
  for (const [key, value] of entries) {
    const group = groups.get(key);
    if (group) group.push(value);
    else groups.set(key, [value]);
  }
  return groups;
};

/** How often each value is in a list. */
export const counted = <Value>(list: Iterable<Value>) => {
  const counts = new Map<Value, number>();
  for (const value of list) counts.set(value, (counts.get(value) ?? 0) + 1);
  return counts;
};
