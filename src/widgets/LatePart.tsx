import { useEffect, useState, type ComponentType } from 'react';
import { connection } from '@/platform/connection';
import { ErrorBoundary } from './ErrorBoundary';

type Props<Given extends object> = {
  name: string;
  load: () => Promise<ComponentType<Given>>;
  /** From when on it is needed. */
  isNeeded: boolean;
  /** The part's own props, if it has any. */
  given?: Given;
};

/** A part of the app whose code is not read at the start. Once there, it stays. */
export function LatePart<Given extends object>(props: Props<Given>) {
  const { name, load, isNeeded, given } = props;
  const [Part, setPart] = useState<ComponentType<Given>>();
  useEffect(() => {
    if (!isNeeded || Part) return;
    let isOver = false;
    const attempt = () =>
      void load().then(
        (component) => isOver || setPart(() => component),
        () => undefined,
      );
    attempt();
    const stop = connection.onReturn(attempt);
    return () => {
      isOver = true;
      stop();
    };
  }, [isNeeded, load, Part]);
  return Part ? (
    <ErrorBoundary where={name}>
      <Part {...(given as Given)} />
    </ErrorBoundary>
  ) : null;
}
