import type { Quizathon } from '@/core/services/records/quizathon';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { followPlan } from '@/pass/services/followPlan';
import { setRegistered } from '@/quiz/services/registeredQuiz';
import type { Sale } from '@/wallet/services/payment/sale';
import type { QuizathonAmounts } from '../rules/registrationAmounts';
import { ownPlacesIn, quizathonService } from './quizathonService';

export type RegisterReply = Awaited<ReturnType<typeof quizathonService.postQuizathonRegister>>;

type Registration = { quizathon: Quizathon; amounts: QuizathonAmounts; added?: PassOffer };

export const saleIdOfQuizathon = (quizathonId: string) => `quizathon-${quizathonId}`;

/** Places in all quizzes of an event that are still ahead, and the pass that is bought along. */
export function sellQuizathon({ quizathon, amounts, added }: Registration): Sale<RegisterReply> {
  const { _id: quizathonId } = quizathon;
  const { covered } = amounts;
  const plan = { passId: added?.passId, passPlanId: added?._id };
  const pass = followPlan(added);
  return {
    id: saleIdOfQuizathon(quizathonId),
    title: quizathon.title ?? '',
    terms: plan,
    canBeFree: true,
    order(paymentPlatform, key) {
      pass.onOrder();
      return quizathonService.postQuizathonRegister({ quizathonId, paymentPlatform, ...plan }, key);
    },
    // Some quizzes may have begun by then; and one place alone can be bought by itself.
    owned: { ...ownPlacesIn(quizathonId), rise: (covered.length + 1) / 2 },
    walletFlow: 'quizathon_registration',
    handOver() {
      setRegistered(covered, 1);
      void pass.onPaid();
    },
  };
}
