/** Phones have no history of addresses. */
export const followBrowserBack = () => {};

/** What the page was opened with. */
export const startAddress: string | undefined = undefined;
