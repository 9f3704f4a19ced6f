/** Where there is no browser, as in tests, texts are kept in memory. */
const browserStorage = (name: 'localStorage' | 'sessionStorage') => {
  const memory = new Map<string, string>();
  const store = typeof document === 'undefined' ? undefined : window[name];
  return {
    read: async (key: string) => (store ? store.getItem(key) : (memory.get(key) ?? null)),
    write: async (key: string, text: string) => {
      if (store) store.setItem(key, text);
      else memory.set(key, text);
    },
    remove: async (key: string) => {
      if (store) store.removeItem(key);
      else memory.delete(key);
    },
  };
};

/** Browsers keep nothing safe from a page's own scripts: this serves development, and ends with the tab. */
export const secureStorage = browserStorage('sessionStorage');
export const keyValueStorage = browserStorage('localStorage');
