import { until } from '@/core/kit/until';
import { navigation } from '@/core/navigation/navigation';
import { openLayers } from '@/widgets/layers/openLayers';
import { paymentsUnderWay } from './paymentsUnderWay';

/** Resolves as soon as it holds while nothing is paid; at once when that is now. */
export const whenFree = (isFree: () => boolean) =>
  until(
    () => !paymentsUnderWay.areThere() && isFree(),
    ...[navigation, openLayers, paymentsUnderWay],
  );
