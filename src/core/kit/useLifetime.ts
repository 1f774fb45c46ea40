import { useLayoutEffect, useState } from 'react';
import { createLifetime, type Lifetime } from './createLifetime';

/** Timers and listeners that end with the component. */
export function useLifetime(): Lifetime {
  const [lifetime] = useState(createLifetime);
  useLayoutEffect(() => {
    lifetime.begin();
    return lifetime.end;
  }, [lifetime]);
  return lifetime;
}
