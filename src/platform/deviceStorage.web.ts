/** Wraps one of the browser's storages. Without a browser, such as in tests, it keeps the strings in memory. */
const createBrowserStorage = (name: 'localStorage' | 'sessionStorage') => {
  const memory = new Map<string, string>();
  const browserStorage = typeof document === 'undefined' ? undefined : window[name];
  return {
    read: async (key: string) => (browserStorage ? browserStorage.getItem(key) : (memory.get(key) ?? null)),
    write: async (key: string, text: string) => {
      if (browserStorage) browserStorage.setItem(key, text);
      else memory.set(key, text);
    },
    remove: async (key: string) => {
      if (browserStorage) browserStorage.removeItem(key);
      else memory.delete(key);
    },
  };
};

/**
 * Browsers have no storage that is safe from the page's scripts. This one is meant for development and is cleared when
 * the tab is closed.
 */
export const secureStorage = createBrowserStorage('sessionStorage');
export const keyValueStorage = createBrowserStorage('localStorage');
