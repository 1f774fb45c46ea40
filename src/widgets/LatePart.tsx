import { useEffect, useState, type ComponentType } from 'react';
import { connection } from '@/platform/connection';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  name: string;
  load: () => Promise<ComponentType>;
  /** From when on it is needed. */
  isNeeded: boolean;
};

/** A part of the app whose code is not read at the start. Once there, it stays. */
export function LatePart({ name, load, isNeeded }: Props) {
  const [Part, setPart] = useState<ComponentType>();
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
      <Part />
    </ErrorBoundary>
  ) : null;
}
