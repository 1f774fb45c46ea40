import { registerCallable } from './callables';
import { complain, nothing } from './host';
import { timers } from './timers';

/** What JavaScript has here and the phones' engine has not. ESLint refuses it in `src/`. */
export function takeAway(): void {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const helpers = Object.getOwnPropertyNames(iterator).filter((name) => name !== 'constructor');
  const lacking: [object, string[]][] = [
    [Array.prototype, ['toSorted']],
    [Object, ['groupBy']],
    [Map, ['groupBy']],
    [iterator, helpers],
    [globalThis, ['Iterator', 'WebAssembly', 'SharedArrayBuffer', 'Atomics']],
  ];
  lacking.forEach(([owner, names]) => names.forEach((name) => Reflect.deleteProperty(owner, name)));
}

const notCaught = (error: unknown) =>
  complain(`Not caught: ${(error instanceof Error && error.stack) || error}`);

const settled = Promise.resolve();
export const queueMicrotask = (work: () => void): void => void settled.then(work).catch(notCaught);

const encode = (text: string) =>
  Uint8Array.from(unescape(encodeURIComponent(text)), (letter) => letter.charCodeAt(0));

/** What React Native finds in the engine before the app's first line runs. */
export const engine = {
  ...timers,
  HermesInternal: { hasPromise: () => true },
  TextEncoder: class {
    encode = encode;
  },
  nativeLoggingHook: nothing,
  RN$Bridgeless: true,
  RN$useAlwaysAvailableJSErrorHandling: true,
  RN$handleException: notCaught,
  RN$registerExceptionListener: nothing,
  RN$registerCallableModule: registerCallable,
};
