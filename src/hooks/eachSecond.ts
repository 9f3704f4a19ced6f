const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** Tells a listener each second, for `useSyncExternalStore`. One timer serves all: the labels of a list change together. */
export const eachSecond = (listener: () => void) => {
  listeners.add(listener);
  timer ??= setInterval(() => listeners.forEach((tell) => tell()), 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(timer);
    timer = undefined;
  };
};
