/** Cuts a list into lines of so many items; the last one may be shorter. */
export const groupArrayItems = <Item>(items: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, line) => items.slice(line * size, (line + 1) * size));
