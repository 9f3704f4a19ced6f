/** Returns an empty array if the value from a response isn't an array. */
export const toArray = <Item>(value: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(value) ? (value as readonly Item[]) : [];
