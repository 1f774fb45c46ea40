import type { Area } from '../core/area';
import { forgetCertificates } from './certificates';
import { quizathonDeliveries } from './registration';
import { quizathonCalls } from './routes';
import { seedQuizathons } from './seeds';

export const quizathonArea: Area = {
  calls: quizathonCalls,
  deliveries: quizathonDeliveries,
  hears: { accountDeleted: forgetCertificates },
  seed: seedQuizathons,
};
