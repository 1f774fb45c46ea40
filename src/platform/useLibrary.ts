import { useEffect, useState } from 'react';

/**
 * What `load` gives, once it has come. Views whose library is heavy read it this way when they are
 * first drawn. A library that cannot be fetched leaves the place empty, and the next view tries again.
 */
export function useLibrary<Value extends object>(load: () => Promise<Value>): Value | undefined {
  const [loaded, setLoaded] = useState<Value>();
  useEffect(() => {
    let isWanted = true;
    load().then(
      (value) => isWanted && setLoaded(() => value),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [load]);
  return loaded;
}
