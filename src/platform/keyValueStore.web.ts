/**
 * Keeps texts in localStorage; `async` turns a throw, as on a full quota, into a rejection.
 */
export const keyValueStore = {
  getItem: async (key: string): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),
};
