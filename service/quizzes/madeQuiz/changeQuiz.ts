import type { Moment } from '../../core/area';
import type { Read } from '../../core/readers';
import { flag, id, optional, whole } from '../../core/readers';
import { second } from '../../core/times';
import { bookPaise } from '../../money/books';
import { entriesOf } from '../entries';
import { planCall } from '../registration/enrolment';
import type { Quiz } from '../state';

export const changeShape = {
  mcqId: id,
  /** From now: the quiz is brought forward, or postponed. */
  startsInSeconds: optional(whole(0, 1e6)),
  isCancelled: flag,
};

export type QuizChange = Partial<Read<typeof changeShape>> & { mcqId: string };

/** All that is planned for the quiz moves with it. */
const move = (moment: Moment, quiz: Quiz, startsInSeconds: number) => {
  const { world, now } = moment;
  const delay = now + startsInSeconds * second - quiz.startsAt;
  quiz.startsAt += delay;
  quiz.endsAt += delay;
  const { jobs } = world.schedule;
  for (const job of jobs) if (job.about.startsWith(quiz._id)) job.at += delay;
  jobs.sort((one, other) => one.at - other.at);
  // Who was called to the old start already is called to the new one, too.
  for (const { userId } of entriesOf(world, quiz._id)) planCall(moment, quiz, userId);
};

const callOff = (moment: Moment, quiz: Quiz) => {
  quiz.isCancelled = true;
  const details = { transactionDetail: { postTitle: quiz.title } };
  for (const { userId, paid } of entriesOf(moment.world, quiz._id)) {
    bookPaise(moment, userId, paid, 'mcq_registration_refund', details);
  }
};

/** What operators do with a quiz that players have registered for. */
export const changeQuiz = (moment: Moment, change: QuizChange): boolean => {
  const quiz = moment.world.quizzes.byId.get(change.mcqId);
  if (!quiz || quiz.isCancelled) return false;
  if (change.startsInSeconds !== undefined) move(moment, quiz, change.startsInSeconds);
  if (change.isCancelled) callOff(moment, quiz);
  return true;
};
