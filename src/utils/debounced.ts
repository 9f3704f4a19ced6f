/** Runs once, `delay` ms after the last call and with its arguments. There is one timer for the whole app. */
export const debounced = <Arguments extends unknown[]>(run: (...args: Arguments) => void, delay: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), delay);
  };
};
