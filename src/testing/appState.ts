/** Stands in for `@/platform/appState` where a test leaves the app: `jest.mock` gives it this file. */
let isActive = true;
const listeners = new Set<() => void>();

export const isAppActive = () => isActive;
export const onAppStateChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Or, with `false`, leaves it. */
export const comeToFront = (isNowActive: boolean) => {
  isActive = isNowActive;
  listeners.forEach((tell) => tell());
};
