type Store = (typeof import('./credentialStore.web'))['credentialStore'];

/** What a page finds that opens now. */
let kept: Map<string, unknown>;

/**
 * As much of the browser's database as the store uses: late answers, `add` never replaces, and what is
 * written outlives the page only once its transaction has ended.
 */
function createDatabase() {
  const rows = new Map<string, unknown>();
  kept = new Map();
  const answer = (work: () => unknown, onEnd?: (hasWorked: boolean) => void) => {
    const request: Record<string, unknown> = {};
    setImmediate(() => {
      try {
        request.result = work();
        (request.onsuccess as () => void)();
        setImmediate(() => onEnd?.(true));
      } catch (error) {
        request.error = error;
        (request.onerror as () => void)();
        onEnd?.(false);
      }
    });
    return request;
  };
  const transaction = () => {
    const its: Record<string, unknown> = {};
    const act = (work: () => unknown) =>
      answer(work, (hasWorked) => {
        if (hasWorked) kept = new Map(rows);
        (its[hasWorked ? 'oncomplete' : 'onabort'] as (() => void) | undefined)?.();
      });
    its.objectStore = () => ({
      get: (name: string) => act(() => rows.get(name)),
      put: (value: unknown, name: string) => act(() => rows.set(name, value)),
      delete: (name: string) => act(() => rows.delete(name)),
      add: (value: unknown, name: string) =>
        act(() => {
          if (rows.has(name)) throw new Error('ConstraintError');
          rows.set(name, value);
        }),
    });
    return its;
  };
  return { open: () => answer(() => ({ transaction, close: () => {} })) };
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
    expect([...kept.keys()]).toEqual(expect.arrayContaining(['asha', 'rohan']));

    const second = openPage();
    expect(await second.read('asha')).toBe('one');
    expect(await second.read('rohan')).toBe('दो');
  });

  it('are gone once removed, and only those', async () => {
    const store = openPage();
    await store.write('asha', 'one');
    await store.write('mira', 'two');
    await store.remove('asha');
    expect(kept.has('asha')).toBe(false);

    expect(await store.read('asha')).toBeNull();
    expect(await store.read('mira')).toBe('two');
  });
});
