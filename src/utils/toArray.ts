/** Returns a value from a response if it is an array, or else an empty array. */
export const toArray = <Item>(value: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(value) ? (value as readonly Item[]) : [];
