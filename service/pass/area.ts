/*
 * Puts the pass area together from its state, calls, job, deliveries and seed, and adds the names
 * of its event and money flows to types that other areas declare.
 */
import type { AreaWith } from '../core/area';
import type { Id } from '../core/records';
import { endPause, forgetMember, passDeliveries } from './passes';
import { passCalls } from './routes';
import { seedPass } from './seeds';
import { emptyPass } from './state';

/**
 * TypeScript merges this into the shared interface, which gives the 'passPaused' event its type.
 */
declare module '../core/area' {
  interface Happenings {
    passPaused: { userId: Id; from: number; till: number };
  }
}

declare module '../money/state' {
  interface WalletFlows {
    pass: 'pass_purchase' | 'pass_referral_reward';
  }
  interface ZelkFlows {
    pass: 'pass_referral_reward';
  }
}

export const passArea: AreaWith<typeof emptyPass> = {
  state: emptyPass,
  calls: passCalls,
  jobs: { endPause },
  deliveries: passDeliveries,
  promotions: () => [{ flowType: 'pass', banner: 'pass', place: 20 }],
  hears: { accountDeleted: forgetMember },
  seed: seedPass,
};
