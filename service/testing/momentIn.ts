import { areas, type World } from '../areas';
import type { Moment } from '../core/area';
import { nobodyOutside } from '../core/outside';

/** A moment without a service around it, for rules that change the world. */
export const momentIn = (world: World, now: number, more: Partial<Moment> = {}): Moment => ({
  world,
  now,
  random: Math.random,
  outside: nobodyOutside,
  settings: {
    oneTimeCode: '1234',
    isSociable: false,
    controls: false,
    isTerse: false,
    log: () => undefined,
    uploads: { save: () => undefined, remove: () => undefined },
  },
  areas: Object.values(areas),
  ...more,
});
