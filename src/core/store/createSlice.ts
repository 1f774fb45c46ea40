import { createSignal } from '@/core/kit/createSignal';

type Change<State, Payload extends unknown[]> = (state: State, ...payload: Payload) => State;

type Actions<State, Changes> = {
  [Name in keyof Changes]: Changes[Name] extends Change<State, infer Payload>
    ? (...payload: Payload) => void
    : never;
};

/**
 * A part of the state that screens share. Changes are plain functions of the state and one
 * value; each becomes an action: `passSlice.setPassData(pass)`.
 */
export function createSlice<State, Changes extends Record<string, Change<State, never[]>>>(
  first: State,
  changes: Changes,
) {
  const signal = createSignal(first);
  const actions = Object.entries(changes).map(([name, change]) => [
    name,
    (...payload: never[]) => signal.set(change(signal.get(), ...payload)),
  ]);
  return {
    get: signal.get,
    subscribe: signal.subscribe,
    ...(Object.fromEntries(actions) as Actions<State, Changes>),
  };
}
