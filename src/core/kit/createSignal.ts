/** A value outside React that components can follow. */
export function createSignal<Value>(first: Value) {
  let value = first;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      // Goes through a copy: a listener added during the round waits for the next `set` instead of
      // joining this one.
      [...listeners].forEach((listener) => listener());
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
