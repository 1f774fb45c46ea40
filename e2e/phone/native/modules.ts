import { checkValue } from './checks';
import { complain, nothing } from './host';
import type { ViewFake } from './views';

export type Members = Record<string, unknown>;

/** What one package brings along for phones. */
export interface PackageFake {
  /** Native modules of React Native, by name. */
  modules?: Record<string, Members>;
  expoModules?: Record<string, Members>;
  views?: Record<string, ViewFake>;
  /** Modules that the package asks for and that phones do not have either. */
  absent?: string[];
}

/** What JavaScript itself asks of any object. */
const usual = ['then', 'toJSON', '$$typeof', 'prototype'];

type Take = (member: unknown, name: string) => unknown;

/** Names what the app asks for and does not find, so that no fault hides behind a thin fake. */
export function watch<Watched extends object>(
  name: string,
  watched: Watched,
  take: Take = (member) => member,
): Watched {
  return new Proxy(watched, {
    get(members, key) {
      const member = Reflect.get(members, key);
      if (typeof key === 'symbol' || usual.includes(key)) return member;
      if (!(key in members)) complain(`No fake for ${key} of ${name}`);
      return take(member, key);
    },
  });
}

/** The module, with a look at what the app hands to its functions. */
const watchCalls = (module: string, members: Members) =>
  watch(module, members, (member, name) => {
    if (typeof member !== 'function' || /^class/.test(String(member))) return member;
    return function (this: unknown, ...values: unknown[]) {
      values.forEach((value, at) => checkValue(value, `${module}.${name}, argument ${at + 1}`));
      return member.apply(this, values);
    };
  });

/** All modules of a kind, as the object on which the app looks them up. */
export function createRegistry(fakes: Record<string, Members>, absent: readonly string[]): Members {
  const modules = new Map<string, Members>();
  return new Proxy(fakes, {
    get(_, name) {
      if (typeof name === 'symbol' || absent.includes(name)) return undefined;
      if (!fakes[name]) complain(`No fake for the native module ${name}`);
      const module = modules.get(name) ?? (fakes[name] && watchCalls(name, fakes[name]));
      if (module) modules.set(name, module);
      return module;
    },
  });
}

/** Members that do nothing. */
export const quiet = (...names: string[]): Members =>
  Object.fromEntries(names.map((name) => [name, nothing]));

/** Members that the app does not use yet; a call names them. */
export const unmade = (module: string, ...names: string[]): Members =>
  Object.fromEntries(
    names.map((name) => [name, () => complain(`No fake for ${name} of ${module}`)]),
  );

export const constants = (values: Members): Members => ({ getConstants: () => values });

/** Of a module that has events: they reach the app whether it has asked or not. */
export const listeners = quiet('addListener', 'removeListeners');
