import type { McqType, PaymentPlatform } from '@/core/services/records/mcq';

type Paid = { allowedPaymentPlatforms?: readonly PaymentPlatform[] };

/** Whether fees are Zelks, which an arena's host may choose. */
export const isPaidInZelks = ({ allowedPaymentPlatforms: platforms }: Paid) =>
  platforms?.includes('jx_zelk') ?? false;

/** Its prizes are made of the fees. */
export const isWonInZelks = (quiz: Paid & { mcqType?: McqType }) =>
  quiz.mcqType === 'arena' && isPaidInZelks(quiz);
