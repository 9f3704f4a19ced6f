let drops = 0;

/** Runs once, `delay` ms after the last call and with its arguments. There is one timer for the whole app. */
export const debounced = <Arguments extends unknown[]>(run: (...args: Arguments) => void, delay: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Arguments) => {
    const dropsBefore = drops;
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (drops === dropsBefore) run(...args);
    }, delay);
  };
};

/** For a sign-out: what still waits would ask, or save, in the name of the next manager. */
export const dropDebounced = () => {
  drops += 1;
};
