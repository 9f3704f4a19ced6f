/** What the links into this page begin with. */
export const baseAppUrl = `${globalThis.location?.origin}/`;
