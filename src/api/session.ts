let sessionId = 0;

/** Identifies the current sign-in. If it changes while a request is running, the response must be ignored. */
export const getSessionId = () => sessionId;

const sessionCollections: { clear: () => void }[] = [];
/** Registers a collection that is cleared on sign-out. */
const registerSessionCollection = <Collection extends { clear: () => void }>(collection: Collection) => {
  sessionCollections.push(collection);
  return collection;
};
export const createSessionSet = () => registerSessionCollection(new Set<string>());
export const createSessionMap = <Value>() => registerSessionCollection(new Map<string, Value>());

/**
 * Invalidates running requests and clears the session's sets and maps. The store calls this when it signs the user out.
 */
export const endSession = () => {
  sessionId += 1;
  for (const collection of sessionCollections) collection.clear();
};

let signOut = async (): Promise<unknown> => undefined;

/** Registers the function that signs the user out, so that the API client doesn't depend on the store. */
export const onSessionRefused = (handler: () => Promise<unknown>) => {
  signOut = handler;
};

/** Signs the user out because the API no longer accepts the session. Resolves when the sign-out is complete. */
export const handleSessionRefused = () => signOut();
