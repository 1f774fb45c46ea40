/*
 * Joins the wheel to the service with its empty state, its calls and a spinner promotion, which a
 * user is offered until their spin has been credited.
 */
import type { AreaWith } from '../core/area';
import { wheelCalls } from './routes';
import { emptyWheel } from './state';

declare module '../money/state' {
  interface ZelkFlows {
    wheel: 'spin_the_wheel_reward';
  }
}

export const wheelArea: AreaWith<typeof emptyWheel> = {
  state: emptyWheel,
  calls: wheelCalls,
  // Everybody has one spin.
  promotions: ({ world, user }) =>
    world.wheel.spins.get(user?._id ?? '')?.isCredited
      ? []
      : [{ flowType: 'spinner', banner: 'spinner', place: 10 }],
};
