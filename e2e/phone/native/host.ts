import type { Host } from '../host';

/** Handed over by `runApp`. */
declare const phoneHost: Host;

export const host = phoneHost;
export const isIOS = host.os === 'ios';

const LINES = 6;

/** Names a fault that no phone would let pass. It makes the journey fail at its end. */
export const complain = (fault: string): void =>
  host.complain(fault.split('\n').slice(0, LINES).join('\n'));

export const nothing = (): void => undefined;

/** Native work takes a moment, and its answer comes when nothing else runs. */
export const soon = <Value>(value: Value, milliseconds = 1): Promise<Value> =>
  new Promise((resolve) => void host.after(milliseconds, () => resolve(value)));
