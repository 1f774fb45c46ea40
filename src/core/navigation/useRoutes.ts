import { useEffect, useLayoutEffect, useState } from 'react';
import { backKey } from '@/platform/backKey';
import { navigation } from './navigation';

function goBack() {
  if (!navigation.canGoBack()) return false;
  navigation.pop();
  return true;
}

/** The screens to draw, lowest first. While they are drawn, the back key takes off the top one. */
export function useRoutes() {
  useEffect(() => backKey.on(goBack), []);
  const [routes, setRoutes] = useState(navigation.getRoutes);
  // Not as an external store: React would run a new screen's effects before it shows the screen.
  useLayoutEffect(() => {
    const read = () => setRoutes(navigation.getRoutes());
    read();
    return navigation.subscribe(read);
  }, []);
  return routes;
}
