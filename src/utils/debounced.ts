let drops = 0;

/**
 * Runs once, `delay` ms after the last call and with its arguments. There is one timer for the whole app, or one for each
 * key that `keyOf` gives.
 */
export const debounced = <Arguments extends unknown[]>(
  run: (...args: Arguments) => void,
  delay: number,
  keyOf: (...args: Arguments) => string = () => '',
) => {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  return (...args: Arguments) => {
    const dropsBefore = drops;
    const key = keyOf(...args);
    clearTimeout(timers.get(key));
    const end = () => {
      timers.delete(key);
      if (drops === dropsBefore) run(...args);
    };
    timers.set(key, setTimeout(end, delay));
  };
};

/** For a sign-out: what still waits would ask, or save, in the name of the next manager. */
export const dropDebounced = () => {
  drops += 1;
};
