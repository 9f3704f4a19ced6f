let sessionId = 0;

/** Identifies the current sign-in. If it changes while a request is running, the response must be ignored. */
export const getSessionId = () => sessionId;

const sessionCollections: { clear: () => void }[] = [];
/** Registers a collection that is cleared on sign-out. */
const clearOnSignOut = <Collection extends { clear: () => void }>(collection: Collection) => {
  sessionCollections.push(collection);
  return collection;
};
export const createSessionSet = () => clearOnSignOut(new Set<string>());
export const createSessionMap = <Value>() => clearOnSignOut(new Map<string, Value>());

/**
 * Invalidates running requests and clears everything stored for the session. The store calls this when it signs the
 * user out.
 */
export const endSession = () => {
  sessionId += 1;
  for (const collection of sessionCollections) collection.clear();
};

let signOut = async (): Promise<unknown> => undefined;

/** Registers how to sign out, so that the API client doesn't depend on the store. */
export const onSessionRefused = (handler: () => Promise<unknown>) => {
  signOut = handler;
};

/** Signs the user out because the API no longer accepts the session. Resolves once that is complete. */
export const handleSessionRefused = () => signOut();
