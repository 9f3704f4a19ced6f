/** Browsers have no navigation bar. */
export const setNavigationBarColor = (_color: string) => {};
export const resetNavigationBar = () => {};
