/** Browsers have no such bar. */
export const setNavigationBarColor = (_color: string) => {};
export const renewNavigationBar = () => {};
