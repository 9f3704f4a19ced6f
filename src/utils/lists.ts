/** Consecutive groups of `size`; the last one may be shorter. */
export const groupArrayItems = <Item>(list: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, group) => list.slice(group * size, (group + 1) * size));
