import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered } from '@/core/services/http';
import type { Mcq } from '@/core/services/records/mcq';
import { passSlice } from '@/core/store/pass';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { refreshPass } from '@/pass/services/loadPass';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import type { Registering } from '../rules/registering';
import { getRegistrationAmounts } from '../rules/registrationAmounts';

/**
 * What the registration costs now, by the quiz and the pass as the service has them. Both come into the
 * store, so that the screen shows the same.
 */
export async function readRegistrationPrice(
  { _id }: Pick<Mcq, '_id'>,
  registering: Registering,
): Promise<number | undefined> {
  const [reply, hasHadPass] = await Promise.all([
    prizedQuizService.getQuizMinimalDetail(_id),
    refreshPass(),
  ]);
  if (!hasAnswered(reply) || hasHadPass === undefined) return undefined;
  const known = quizOf<Mcq>(_id)(quizzesSlice.get());
  const quiz = { ...known, ...reply.data } as Mcq;
  if (known) quizzesSlice.updateQuizInfo(quiz);
  const held = passSlice.get().passInfo.passPurchasedInfo;
  return getRegistrationAmounts({ ...registering, quiz, held, now: serverClock.now() })
    .totalPayableAmount;
}
