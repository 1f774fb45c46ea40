/* eslint-disable react-hooks/exhaustive-deps -- These are the hooks themselves. */
import { requireReal } from './engine';

/**
 * What one hook call remembers between two drawings: `needs` are the dependencies it last worked
 * with, and `end` is the cleanup its effect returned.
 */
type Cell = { value?: unknown; needs?: readonly unknown[]; end?: (() => void) | void };
type Effect = () => (() => void) | void;
type Drawing = {
  cells: Cell[];
  place: number;
  effects: Record<'atOnce' | 'afterwards', (() => void)[]>;
  contexts: ReadonlyMap<unknown, unknown>;
  drawAgain: () => void;
};

/** What a screen would show, for the hands of a player. */
export type Screen<Shown> = { readonly shown: Shown; leave: () => void };

/**
 * A missing list never equals another, so a hook without `needs` works anew at each drawing, as
 * does a first call, whose cell holds no list yet. Two empty lists are the same.
 */
const isSame = (one?: readonly unknown[], other?: readonly unknown[]) =>
  one !== undefined && other !== undefined && one.every((it, at) => Object.is(it, other[at]));

/** React for hooks alone: screens that nobody draws, with all that they know and do. */
export function createHooks() {
  // Shared by the screens opened here: `draw` points it at its own screen before it calls the
  // hook. Whatever runs later must catch what it needs during the drawing, as `drawAgain` is
  // caught below.
  let drawing: Drawing;

  // Cells are found by order of call alone, so a hook must make the same calls in the same order
  // each time: the third one gets `cells[2]`.
  const nextCell = (first: () => Cell) => (drawing.cells[drawing.place++] ??= first());

  function useReducer<State, Action>(
    reduce: (state: State, action: Action) => State,
    initial: unknown,
    begin = (given: unknown) => given as State,
  ) {
    const { drawAgain } = drawing;
    const cell = nextCell(() => ({ value: begin(initial) }));
    // The empty list keeps `act` one function for good, and with it the `reduce` of the first
    // drawing.
    const act = useCallback((action: Action) => {
      const value = reduce(cell.value as State, action);
      if (Object.is(value, cell.value)) return;
      // Kept at once, before any drawing, so actions build on each other: two calls of `(n) => n +
      // 1` turn 1 into 3, with one drawing.
      cell.value = value;
      drawAgain();
    }, []);
    return [cell.value as State, act] as const;
  }
  const useState = (first: unknown) =>
    useReducer<unknown, unknown>(
      (state, next) => (typeof next === 'function' ? next(state) : next),
      first,
      (given) => (typeof given === 'function' ? given() : given),
    );

  function useMemo<Value>(make: () => Value, needs?: readonly unknown[]): Value {
    const cell = nextCell(() => ({}));
    if (!isSame(cell.needs, needs)) Object.assign(cell, { value: make(), needs });
    return cell.value as Value;
  }
  const useCallback = <Work>(work: Work, needs?: readonly unknown[]) => useMemo(() => work, needs);

  const effectIn =
    (time: keyof Drawing['effects']) => (run: Effect, needs?: readonly unknown[]) => {
      const cell = nextCell(() => ({}));
      if (isSame(cell.needs, needs)) return;
      cell.needs = needs;
      // Waits until the hook has returned; then the cleanup of the run before goes first.
      drawing.effects[time].push(() => {
        cell.end?.();
        cell.end = run();
      });
    };
  const useEffect = effectIn('afterwards');

  function useSyncExternalStore(
    subscribe: (listener: () => void) => () => void,
    read: () => unknown,
  ) {
    const { drawAgain } = drawing;
    const value = read();
    const shown = nextCell(() => ({}));
    shown.value = value;
    useEffect(() => subscribe(() => !Object.is(read(), shown.value) && drawAgain()), [subscribe]);
    return value;
  }

  const react = {
    ...requireReal('react'),
    ...{ useReducer, useState, useMemo, useCallback, useEffect, useSyncExternalStore },
    useLayoutEffect: effectIn('atOnce'),
    useRef: (current: unknown) => nextCell(() => ({ value: { current } })).value,
    useContext: (context: { _currentValue: unknown }) =>
      drawing.contexts.has(context) ? drawing.contexts.get(context) : context._currentValue,
  };

  /** Opens a screen that is no more than its hook. `contexts` are what stands around it. */
  function look<Shown>(
    hook: () => Shown,
    contexts: Iterable<readonly [context: object, value: unknown]> = [],
  ): Screen<Shown> {
    let shown: Shown;
    let isOpen = true;
    let isDue = false;
    const own: Drawing = {
      cells: [],
      place: 0,
      effects: { atOnce: [], afterwards: [] },
      contexts: new Map(contexts),
      drawAgain() {
        // However many changes come before the promised drawing, they share it.
        if (isDue) return;
        isDue = true;
        void Promise.resolve().then(() => isOpen && draw());
      },
    };
    function draw() {
      isDue = false;
      drawing = own;
      own.place = 0;
      shown = hook();
      const { atOnce, afterwards } = own.effects;
      // Emptied before the effects run, so the next drawing does not repeat them.
      own.effects = { atOnce: [], afterwards: [] };
      [...atOnce, ...afterwards].forEach((run) => run());
    }
    draw();
    return {
      get shown() {
        return shown;
      },
      leave() {
        // Closed first, so a cleanup that changes state, or a drawing already due, draws nothing
        // more.
        isOpen = false;
        own.cells.forEach(({ end }) => end?.());
      },
    };
  }

  return { react, look };
}
