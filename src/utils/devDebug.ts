/** Takes the app's traces and prints nothing. Print them here while you look for a fault. */
export const devDebug = (_text: string) => {};
