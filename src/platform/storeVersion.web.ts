/** No store holds the page that runs in a browser. */
export const getNewStoreVersion = async (): Promise<string | undefined> => undefined;
