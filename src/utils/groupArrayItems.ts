/** Splits a list into groups of `groupSize` items. The last group may be smaller. */
export const groupArrayItems = <Item>(items: readonly Item[], groupSize: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / groupSize) }, (_, groupIndex) =>
    items.slice(groupIndex * groupSize, (groupIndex + 1) * groupSize),
  );
