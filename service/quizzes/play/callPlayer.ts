import { languageOfPlayer } from '../../accounts/players';
import type { Moment } from '../../core/area';
import { pushTo } from '../../notifications/notify';
import { entryOf } from '../entries';
import { kindOf } from '../kinds';
import { paymentPlatforms } from '../quizRecord';
import { currentPool } from '../results/standings';
import { questionEnd } from '../rules/questionTimes';
import { quizTexts } from '../texts';

/** Shortly before the start: whoever has registered and is not in the lobby is called. */
export const callPlayer = (moment: Moment, about: string) => {
  const { world, outside, present } = moment;
  const [quizId, userId] = about.split(' ');
  const quiz = world.quizzes.byId.get(quizId);
  const isComing = outside.quizConnections(quizId).some((one) => one.userId === userId);
  if (!quiz || quiz.isCancelled || isComing || !entryOf(world, quizId, userId)) return;
  // After a night without the service, nobody is called to what is over, or lost by its first question.
  const lastEntry = kindOf(moment, quiz).endsWithMistake ? questionEnd(quiz, 0) : quiz.endsAt;
  if (present() > lastEntry) return;
  const language = languageOfPlayer(world, userId);
  outside.toUser(userId, 'registered_prized_mcq_is_live', {
    mcqId: quizId,
    mcqTitle: quiz.title[language],
    mcqOverallPrizePoolInInr: currentPool(moment, quiz),
    allowedPaymentPlatforms: paymentPlatforms(quiz),
  });
  // Also with the app open: it may lie in a pocket.
  pushTo(moment, userId, {
    title: quizTexts.goesLive[language],
    body: quiz.title[language],
    flow: 'mcq_live',
    clickAction: 'mcq',
    postId: quizId,
  });
};
