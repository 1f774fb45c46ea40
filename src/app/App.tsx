/*
 * Builds the providers and the screens at once but keeps the screens hidden until they are due,
 * then takes the system's launch picture away. They are due as soon as navigation leaves the
 * splash or the launch's patience runs out, and they stay so.
 */
import { Activity, useEffect, useLayoutEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { TextsProvider } from '@/core/services/translation';
import { ColorsProvider } from '@/core/theme/useColors';
import { InsetsProvider } from '@/platform/Insets';
import { launch } from '@/platform/launch';
import { ReachProvider } from '@/widgets/letterRoom';
import { AppRoutes } from './AppRoutes';

export function App() {
  const isDue = useIsDue();
  // Runs after the screens are committed as visible and before the browser paints, so no empty
  // frame shows between picture and screen.
  useLayoutEffect(() => {
    if (isDue) launch.removePicture();
  }, [isDue]);
  return (
    <InsetsProvider>
      <ColorsProvider>
        <TextsProvider>
          <ReachProvider>
            <Activity mode={isDue ? 'visible' : 'hidden'}>
              <AppRoutes />
            </Activity>
          </ReachProvider>
        </TextsProvider>
      </ColorsProvider>
    </InsetsProvider>
  );
}

const hasLeftSplash = () => navigation.getCurrentRoute().name !== routes.splash;

/**
 * A short start goes from the system's picture straight to the first screen, without the splash. What
 * stands around the screens is built meanwhile.
 */
function useIsDue() {
  const [isDue, setIsDue] = useState(() => launch.patience === 0 || hasLeftSplash());
  const { after, on } = useLifetime();
  useEffect(() => {
    const draw = () => setIsDue(true);
    // The route may have changed between the first render and this effect, and a subscription made
    // now would miss that.
    if (hasLeftSplash()) return draw();
    on(navigation.subscribe(draw));
    // Whichever comes first draws; the other then sets true again, which changes nothing.
    after(launch.patience, draw);
  }, [after, on]);
  return isDue;
}
