import { statusString } from '@/core/config/statusString';
import type { Mcq } from '@/core/services/records/mcq';
import { followPlan } from '@/pass/services/followPlan';
import { ownPlaceIn, quizPaymentVerification } from '@/quiz/services/prizedQuiz/quizRegistration';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { saleIdOf, setRegistered } from '@/quiz/services/registeredQuiz';
import type { Sale } from '@/wallet/services/payment/sale';
import type { Registering } from '../rules/registering';
import type { RegistrationAmounts } from '../rules/registrationAmounts';

export type RegisterReply = Awaited<ReturnType<typeof prizedQuizService.postQuizRegister>>;

type Registration = Pick<Registering, 'added' | 'registerOtherInfo' | 'registrationToken'> & {
  quiz: Mcq;
  amounts: RegistrationAmounts;
  /** The invite code of a closed quiz. */
  lobbyJoiningCode?: string;
};

/** A place in a quiz, and the pass that is bought along. */
export function sellRegistration(registration: Registration): Sale<RegisterReply> {
  const { quiz, amounts, added, registerOtherInfo, registrationToken } = registration;
  const pass = followPlan(added);
  return {
    id: saleIdOf(quiz._id),
    title: quiz.title,
    canBeFree: true,
    verification: quizPaymentVerification(quiz._id),
    owned: ownPlaceIn(quiz._id),
    order(paymentPlatform, key) {
      pass.onOrder();
      const request = {
        mcqId: quiz._id,
        paymentPlatform,
        registrationToken,
        discountToken: amounts.discountToken,
        lobbyJoiningCode: registration.lobbyJoiningCode,
        passId: added?.passId,
        passPlanId: added?._id,
      };
      return prizedQuizService.postQuizRegister(request, key);
    },
    handOver() {
      setRegistered([quiz], 1);
      // Changed in place: the quizathon's screen holds the same record and sees that it is used.
      const discount = registerOtherInfo?.quizathonDiscountInfo;
      if (discount) discount.status = statusString.success;
      // The pass that was bought along, and what it has saved.
      void pass.onPaid();
    },
  };
}
