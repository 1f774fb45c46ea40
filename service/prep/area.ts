import type { AreaWith } from '../core/area';
import { examCalls } from './examRoutes';
import { fingerCalls } from './fingerRoutes';
import { forgetPrep } from './progress';
import { setCalls, setDeliveries } from './setRoutes';
import { showCalls } from './showRoutes';
import { emptyPrep } from './state';

declare module '../money/state' {
  interface WalletFlows {
    prep: 'quiz_set_purchase';
  }
}

/** Preparation for shows and exams: levels to climb, and sets that open more of them. */
export const prepArea: AreaWith<typeof emptyPrep> = {
  state: emptyPrep,
  calls: [...setCalls, ...showCalls, ...fingerCalls, ...examCalls],
  deliveries: setDeliveries,
  hears: { accountDeleted: ({ world }, { userId }) => forgetPrep(world, userId) },
};
