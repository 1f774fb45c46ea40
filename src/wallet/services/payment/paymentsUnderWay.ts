import { createSignal } from '@/core/kit/createSignal';

/** How many payments the player is making. Those that only wait for the service's word do not count. */
const count = createSignal(0);

export const paymentsUnderWay = {
  areThere: () => count.get() > 0,
  subscribe: count.subscribe,

  /** The result ends it, once. */
  begin(): () => void {
    let isOpen = true;
    count.set(count.get() + 1);
    return () => {
      if (isOpen) count.set(count.get() - 1);
      isOpen = false;
    };
  },
};
