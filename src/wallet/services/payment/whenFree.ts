import { navigation } from '@/core/navigation/navigation';
import { openLayers } from '@/widgets/layers/openLayers';
import { paymentsUnderWay } from './paymentsUnderWay';

/** Resolves as soon as it holds while nothing is paid; at once when that is now. */
export const whenFree = (isFree: () => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (paymentsUnderWay.areThere() || !isFree()) return;
      stops.forEach((stop) => stop());
      resolve();
    };
    const stops = [navigation, openLayers, paymentsUnderWay].map(({ subscribe }) =>
      subscribe(look),
    );
    look();
  });
