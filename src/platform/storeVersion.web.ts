/** Always `undefined`, because the web version isn't in a store. */
export const fetchNewStoreVersion = async (): Promise<string | undefined> => undefined;
