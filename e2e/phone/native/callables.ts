type Callable = Record<string, (...values: unknown[]) => void>;

const callables = new Map<string, () => Callable>();

export const registerCallable = (name: string, get: () => Callable): void =>
  void callables.set(name, get);

/** Calls what the app has registered for the phone. */
export const call = (name: string, method: string, ...values: unknown[]): void =>
  callables
    .get(name)?.()
    [method](...values);

export const emit = (event: string, body?: unknown): void =>
  call('RCTDeviceEventEmitter', 'emit', event, body);
