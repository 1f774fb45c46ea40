import type { AreaWith } from '../core/area';
import { forgetCertificates } from './certificates';
import { quizathonDeliveries } from './registration';
import { quizathonCalls } from './routes';
import { seedQuizathons } from './seeds';
import { emptyQuizathons } from './state';

export const quizathonArea: AreaWith<typeof emptyQuizathons> = {
  state: emptyQuizathons,
  calls: quizathonCalls,
  deliveries: quizathonDeliveries,
  hears: { accountDeleted: forgetCertificates },
  seed: seedQuizathons,
};
