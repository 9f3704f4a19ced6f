/** Ignores debug messages. Print them here while debugging. */
export const devDebug = (_text: string) => {};
