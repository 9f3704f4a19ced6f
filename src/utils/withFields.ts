const hasValue = (field: unknown) => !!field || field === 0;

/**
 * Returns the items of a response that have a value for each of the given fields, so that incomplete ones don't affect
 * the others.
 */
export const withFields = <Item extends object>(
  items: readonly (Item | null | undefined)[] | null | undefined,
  ...fields: (keyof Item)[]
): Item[] => (items ?? []).filter((item) => !!item && fields.every((field) => hasValue(item[field]))) as Item[];
