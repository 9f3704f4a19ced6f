/** What an answer should hold; an empty list where it holds anything else. */
export const asList = <Item>(value: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(value) ? (value as readonly Item[]) : [];
