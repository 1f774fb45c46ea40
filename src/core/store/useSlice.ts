import { useState, useSyncExternalStore } from 'react';
import { isShallowEqual } from '@/core/kit/isShallowEqual';

type Readable<State> = { get: () => State; subscribe: (listener: () => void) => () => void };

/** Gives the earlier value back as long as the new one equals it. */
function keepEqual<Value>() {
  let kept: { value: Value } | undefined;
  return (value: Value) => {
    if (!kept || !isShallowEqual(kept.value, value)) kept = { value };
    return kept.value;
  };
}

/** The value as it was, as long as the new one has the same members. */
export function useKept<Value>(value: Value): Value {
  const [keep] = useState(() => keepEqual<Value>());
  return keep(value);
}

/** Reads a part of a slice; the component is drawn again only when that part has changed. */
export function useSlice<State, Selected>(
  slice: Readable<State>,
  select: (state: State) => Selected,
): Selected {
  const [keep] = useState(() => keepEqual<Selected>());
  const read = () => keep(select(slice.get()));
  return useSyncExternalStore(slice.subscribe, read, read);
}
