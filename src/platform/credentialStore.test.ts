type Store = (typeof import('./credentialStore.web'))['credentialStore'];

/** As much of the browser's database as the store uses: late answers, and `add` never replaces. */
function createDatabase() {
  const rows = new Map<string, unknown>();
  const answer = (work: () => unknown) => {
    const request: Record<string, unknown> = {};
    setImmediate(() => {
      try {
        request.result = work();
        (request.onsuccess as () => void)();
      } catch (error) {
        request.error = error;
        (request.onerror as () => void)();
      }
    });
    return request;
  };
  const objectStore = () => ({
    get: (name: string) => answer(() => rows.get(name)),
    put: (value: unknown, name: string) => answer(() => rows.set(name, value)),
    delete: (name: string) => answer(() => rows.delete(name)),
    add: (value: unknown, name: string) =>
      answer(() => {
        if (rows.has(name)) throw new Error('ConstraintError');
        rows.set(name, value);
      }),
  });
  return { open: () => answer(() => ({ transaction: () => ({ objectStore }), close: () => {} })) };
}

/** The page as it is after a reload: the module is new, the browser's database is the old one. */
function openPage(): Store {
  jest.resetModules();
  return jest.requireActual<{ credentialStore: Store }>('./credentialStore.web').credentialStore;
}

describe('credentials in the browser', () => {
  beforeEach(() => {
    Object.assign(globalThis, { indexedDB: createDatabase() });
  });

  it('are there again after a reload, also the very first two, written at once', async () => {
    const first = openPage();
    await Promise.all([first.write('asha', 'one'), first.write('rohan', 'दो')]);

    const second = openPage();
    expect(await second.read('asha')).toBe('one');
    expect(await second.read('rohan')).toBe('दो');
  });

  it('are gone once removed, and only those', async () => {
    const store = openPage();
    await store.write('asha', 'one');
    await store.write('mira', 'two');
    await store.remove('asha');

    expect(await store.read('asha')).toBeNull();
    expect(await store.read('mira')).toBe('two');
  });
});
