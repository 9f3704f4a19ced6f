/** Mock of `@/platform/appState`, for tests in which the app moves to the background. */
let isActive = true;
const listeners = new Set<() => void>();

export const isAppActive = () => isActive;
export const onAppStateChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Moves the app to the foreground, or to the background with `false`. */
export const setAppActive = (active: boolean) => {
  isActive = active;
  listeners.forEach((listener) => listener());
};
