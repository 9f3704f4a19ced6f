let drops = 0;
const waiting = new Set<() => void>();

/**
 * Runs once, `delay` ms after the last call and with its arguments. There is one timer for the whole app, or one for each
 * key that `keyOf` gives.
 */
export const debounced = <Arguments extends unknown[]>(
  run: (...args: Arguments) => void,
  delay: number,
  keyOf: (...args: Arguments) => string = () => '',
) => {
  const timers = new Map<string, { end: () => void; timer: ReturnType<typeof setTimeout> }>();
  const later = (...args: Arguments) => {
    const dropsBefore = drops;
    const key = keyOf(...args);
    const last = timers.get(key);
    if (last) {
      clearTimeout(last.timer);
      waiting.delete(last.end);
    }
    const end = () => {
      clearTimeout(timers.get(key)?.timer);
      timers.delete(key);
      waiting.delete(end);
      if (drops === dropsBefore) run(...args);
    };
    waiting.add(end);
    timers.set(key, { end, timer: setTimeout(end, delay) });
  };
  /** Runs at once what still waits of this. */
  later.now = () => timers.forEach(({ end }) => end());
  return later;
};

/** Runs at once what still waits: a choice made just before a sign-out is to be saved. */
export const runDebounced = () => {
  for (const end of waiting) end();
};

/** For a sign-out: what still waits would ask, or save, in the name of the next manager. */
export const dropDebounced = () => {
  drops += 1;
};
