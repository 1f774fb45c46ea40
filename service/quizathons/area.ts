/*
 * Bundles the state, calls, series, deliveries and seed of the quizathons into one object, and
 * lets forgetCertificates hear of deleted accounts.
 */
import type { AreaWith } from '../core/area';
import { forgetCertificates } from './certificates';
import { quizathonSeries } from './quizathon';
import { quizathonDeliveries } from './registration';
import { quizathonCalls } from './routes';
import { seedQuizathons } from './seeds';
import { emptyQuizathons } from './state';

/**
 * Merged into the interface in money/state; it affects types only.
 */
declare module '../money/state' {
  interface WalletFlows {
    quizathons: 'quizathon_registration';
  }
}

export const quizathonArea: AreaWith<typeof emptyQuizathons> = {
  state: emptyQuizathons,
  calls: quizathonCalls,
  series: [quizathonSeries],
  deliveries: quizathonDeliveries,
  hears: { accountDeleted: forgetCertificates },
  seed: seedQuizathons,
};
