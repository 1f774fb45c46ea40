import { prizedQuizService } from '@/core/services/prizedQuizService';
import type { Id } from '@/core/services/records/common';
import type { Discount } from '@/core/services/records/money';
import { pickBestOffer } from '../rules/registrationAmounts';

/** The highest discount that the service has for this player and quiz. */
export async function findBestOffer(mcqId: Id): Promise<Discount | undefined> {
  const { data } = await prizedQuizService.getPrizedQuizDiscount(mcqId);
  return pickBestOffer(data?.eligibleDiscounts);
}
