/**
 * Creates the server's clock, which returns the time as a timestamp in milliseconds. The clock keeps running after it
 * is set, unless it is frozen with `frozenAt`.
 */
export const createClock = (frozenAt?: number) => {
  let frozenTime = frozenAt;
  let offset = 0;
  let listener = () => {};
  const now = () => frozenTime ?? Date.now() + offset;
  const set = (newTime: number) => {
    if (frozenTime === undefined) offset = newTime - Date.now();
    else frozenTime = newTime;
    listener();
  };
  return {
    now,
    set,
    advance: (ms: number) => set(now() + ms),
    reset: () => {
      frozenTime = frozenAt;
      offset = 0;
      listener();
    },
    /** Registers a function that is called when the clock is set, not when time passes. */
    onSet: (newListener: () => void) => {
      listener = newListener;
    },
  };
};
export type Clock = ReturnType<typeof createClock>;
