import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered } from '@/core/services/http';
import type { Mcq } from '@/core/services/records/mcq';
import { passSlice } from '@/core/store/pass';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { refreshPass } from '@/pass/services/loadPass';
import { ifItComes } from '@/quiz/services/ifItComes';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import type { Registering } from '../rules/registering';
import { getRegistrationAmounts } from '../rules/registrationAmounts';

/**
 * What the registration costs now, by the quiz and the pass as the service has them. Both come into the
 * store, so that the screen shows the same. Of a pass that cannot be read counts what was last known.
 */
export async function readRegistrationPrice(
  { _id }: Pick<Mcq, '_id'>,
  registering: Registering,
): Promise<number | undefined> {
  const [reply] = await Promise.all([
    prizedQuizService.getQuizMinimalDetail(_id),
    ifItComes('refreshPass', refreshPass()),
  ]);
  if (!hasAnswered(reply)) return undefined;
  const known = quizOf<Mcq>(_id)(quizzesSlice.get());
  const quiz = { ...known, ...reply.data } as Mcq;
  if (known) quizzesSlice.updateQuizInfo(quiz);
  const held = passSlice.get().passInfo.passPurchasedInfo;
  return getRegistrationAmounts({ ...registering, quiz, held, now: serverClock.now() })
    .totalPayableAmount;
}
