import { until } from '../kit/until';
import { navigation } from './navigation';

/**
 * What a screen does after a wait belongs to itself, not to what lies over it by then: resolves with true as
 * soon as it is on top, and with false once it is gone.
 */
export async function whenOnTop(key: string): Promise<boolean> {
  const isOnTop = () => navigation.getCurrentRoute().key === key;
  const isGone = () => !navigation.getRoutes().some((route) => route.key === key);
  // Something else may cover it in the same moment.
  while (!isOnTop() && !isGone()) await until(() => isOnTop() || isGone(), navigation);
  return isOnTop();
}
