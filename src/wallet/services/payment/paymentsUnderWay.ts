import { createSignal } from '@/core/kit/createSignal';

/** What the player is paying for. Payments that only wait for the service's word do not count. */
const underWay = createSignal<ReadonlySet<object>>(new Set());

export const paymentsUnderWay = {
  areThere: () => underWay.get().size > 0,
  subscribe: underWay.subscribe,
  note(payment: object, isUnderWay: boolean): void {
    const others = [...underWay.get()].filter((other) => other !== payment);
    underWay.set(new Set(isUnderWay ? [...others, payment] : others));
  },
};
