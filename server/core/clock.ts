/** The server's time in milliseconds. It runs on from wherever it is set, unless it began frozen, as tests want it. */
export const createClock = (frozenAt?: number) => {
  let frozen = frozenAt;
  let shift = 0;
  let listener = () => {};
  const now = () => frozen ?? Date.now() + shift;
  const set = (instant: number) => {
    if (frozen === undefined) shift = instant - Date.now();
    else frozen = instant;
    listener();
  };
  return {
    now,
    set,
    advance: (ms: number) => set(now() + ms),
    reset: () => {
      frozen = frozenAt;
      shift = 0;
      listener();
    },
    /** Tells when somebody sets it; not when time passes. */
    onSet: (listen: () => void) => {
      listener = listen;
    },
  };
};
export type Clock = ReturnType<typeof createClock>;
