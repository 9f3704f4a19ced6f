/** Groups the values of key-value pairs by their key. */
export const groupBy = <Key, Value>(entries: Iterable<readonly [Key, Value]>) => {
  const groups = new Map<Key, Value[]>();
  for (const [key, value] of entries) {
    const group = groups.get(key);
    if (group) group.push(value);
    else groups.set(key, [value]);
  }
  return groups;
};

export const countByValue = <Value>(list: Iterable<Value>) => {
  const counts = new Map<Value, number>();
  for (const value of list) counts.set(value, (counts.get(value) ?? 0) + 1);
  return counts;
};
