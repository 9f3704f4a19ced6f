let ended = 0;

/** Tells sign-ins apart: an answer that comes in another one than its question belongs to nobody any more. */
export const currentSession = () => ended;

const memories: { clear: () => void }[] = [];
/** For what belongs to one sign-in: signing out empties it. */
const forSession = <Memory extends { clear: () => void }>(memory: Memory) => {
  memories.push(memory);
  return memory;
};
export const createSessionSet = () => forSession(new Set<string>());
export const createSessionMap = <Value>() => forSession(new Map<string, Value>());

/** Voids what is still being asked. The store calls it when it signs the manager out. */
export const endSession = () => {
  ended += 1;
  for (const memory of memories) memory.clear();
};

let signOut = async (): Promise<unknown> => undefined;

/** The store says here how to sign out, so that the client can do it without knowing the store. */
export const onSessionRefused = (run: () => Promise<unknown>) => {
  signOut = run;
};

/** For when the API no longer accepts the sign-in. It has ended everywhere once this returns. */
export const sessionRefused = () => signOut();
