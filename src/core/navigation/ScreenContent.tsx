import { Activity, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { RouteContext } from './useRoute';
import type { ScreenEntry } from './screens';
import type { Route } from './stack';

const loaded = new WeakMap<ScreenEntry, ComponentType>();

type Props = {
  route: Route;
  entry: ScreenEntry;
  /** Built before its time: it neither asks nor shows anything. */
  isAhead?: boolean;
  /** Drawn while the screen's code is read, and when that failed. */
  renderWaiting: (state: { failed: boolean; retry: () => void }) => ReactNode;
};

export function ScreenContent({ route, entry, isAhead, renderWaiting }: Props) {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);
  const [Screen, setScreen] = useState(() => ('get' in entry ? entry.get() : loaded.get(entry)));

  useEffect(() => {
    if (Screen || 'get' in entry) return;
    let left = false;
    entry.load().then(
      (component) => {
        loaded.set(entry, component);
        if (!left) setScreen(() => component);
      },
      // What fails ahead of time is read again when the screen opens.
      () => !left && setFailed(!isAhead),
    );
    return () => {
      left = true;
    };
  }, [Screen, entry, attempt, isAhead]);

  const retry = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  return (
    <RouteContext.Provider value={route}>
      {Screen ? (
        <Activity mode={isAhead ? 'hidden' : 'visible'}>
          <Screen />
        </Activity>
      ) : (
        renderWaiting({ failed, retry })
      )}
    </RouteContext.Provider>
  );
}
