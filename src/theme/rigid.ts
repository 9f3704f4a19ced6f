/** A height that no column squeezes or stretches, though the element gives way in a row. */
export const rigid = (height: number) => ({ height, minHeight: height, maxHeight: height });
