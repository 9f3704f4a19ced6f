const isTold = (part: unknown) => !!part || part === 0;

/** The entries of an answer's list that have these parts; one without them tells nothing, and costs only itself. */
export const entriesWith = <Entry extends object>(
  list: readonly (Entry | null | undefined)[] | null | undefined,
  ...parts: (keyof Entry)[]
): Entry[] => (list ?? []).filter((entry) => !!entry && parts.every((part) => isTold(entry[part]))) as Entry[];
