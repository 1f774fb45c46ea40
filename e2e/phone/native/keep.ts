import { host } from './host';

/** What one fake keeps while the app is closed. */
export function keep<Value extends object>(name: string, first: Value) {
  const read = (): Value => JSON.parse(host.kept.get(name) ?? JSON.stringify(first));
  return {
    read,
    write: (value: Value) => void host.kept.set(name, JSON.stringify(value)),
    change: (values: Partial<Value>) =>
      void host.kept.set(name, JSON.stringify({ ...read(), ...values })),
  };
}
