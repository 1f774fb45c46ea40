import { useEffect, useLayoutEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { InsetsProvider } from '@/platform/Insets';
import { launchPicture } from '@/platform/launchPicture';
import { AppRoutes } from './AppRoutes';
import { start } from './start';

export function App() {
  // Before the first picture: the stored theme then is there in time.
  useLayoutEffect(start, []);
  const isDue = useIsDue();
  return <InsetsProvider>{isDue ? <AppRoutes /> : null}</InsetsProvider>;
}

/** A start that ends at once goes from the system's picture to the first screen, without a splash. */
function useIsDue() {
  const [isDue, setIsDue] = useState(launchPicture.patience === 0);
  const { after, on } = useLifetime();
  useEffect(() => {
    const draw = () => setIsDue(true);
    on(navigation.subscribe(draw));
    after(launchPicture.patience, draw);
  }, [after, on]);
  return isDue;
}
