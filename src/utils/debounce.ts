let cancelCount = 0;
const pendingCalls = new Set<() => void>();

/**
 * Returns a function that delays `run` until no call has been made for `delayMs`, and then passes on the arguments of
 * the last call. Calls for which `getKey` returns different keys are debounced separately.
 */
export const debounce = <Arguments extends unknown[]>(
  run: (...args: Arguments) => void,
  delayMs: number,
  getKey: (...args: Arguments) => string = () => '',
) => {
  const pendingCallsByKey = new Map<string, { end: () => void; timer: ReturnType<typeof setTimeout> }>();
  const debouncedRun = (...args: Arguments) => {
    const initialCancelCount = cancelCount;
    const key = getKey(...args);
    const previousCall = pendingCallsByKey.get(key);
    if (previousCall) {
      clearTimeout(previousCall.timer);
      pendingCalls.delete(previousCall.end);
    }
    const runNow = () => {
      clearTimeout(pendingCallsByKey.get(key)?.timer);
      pendingCallsByKey.delete(key);
      pendingCalls.delete(runNow);
      if (cancelCount === initialCancelCount) run(...args);
    };
    pendingCalls.add(runNow);
    pendingCallsByKey.set(key, { end: runNow, timer: setTimeout(runNow, delayMs) });
  };
  /** Runs the function's pending calls immediately. */
  debouncedRun.now = () => pendingCallsByKey.forEach(({ end }) => end());
  return debouncedRun;
};

/** Runs all pending calls immediately, so that changes made just before a sign-out are saved. */
export const flushDebouncedCalls = () => {
  for (const runNow of pendingCalls) runNow();
};

/** Cancels all pending calls at sign-out, because they would fetch or save data for the next user. */
export const cancelDebouncedCalls = () => {
  cancelCount += 1;
};
