/** The web version isn't in a store. */
export const getNewStoreVersion = async (): Promise<string | undefined> => undefined;
