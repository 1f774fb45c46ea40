import { appState } from '@/core/services/appState';
import { cryptoService } from '@/core/services/cipher';
import type { Option, Question, QuestionReply } from '@/core/services/records/question';
import {
  prepareQuestion,
  withAnswer,
  withLifeline,
  type QuestionInPlay,
  type Solved,
} from '../../rules/questionInPlay';
import { getQuestionTimes, getTimesFrom } from '../../rules/questionTimes';
import type { Arrival } from './play';

/** The key with which the solution of a question and the marks of an answer are enciphered. */
export const getQuestionKey = (questionId: string) =>
  questionId.slice(0, 8) + (appState.getUser()?.userId ?? '').slice(0, 8);

async function solve(question: Question): Promise<Solved> {
  const { correctOptions = [], questionId } = question;
  if (typeof correctOptions !== 'string') return { question, correctOptions };
  const { options = [] } = await cryptoService.getDecryptedObject<{ options: Option[] }>(
    correctOptions,
    getQuestionKey(questionId),
  );
  return { question, correctOptions: options };
}

export type Clock = { isOwnPace: boolean; now: () => number; isMeasured: () => boolean };

const prepare = async (
  question: Question,
  { isOwnPace, now, isMeasured }: Clock,
): Promise<QuestionInPlay> =>
  prepareQuestion(
    await solve(question),
    isOwnPace
      ? { ...getTimesFrom(question, now()), isGuessed: !isMeasured() }
      : getQuestionTimes(question, now()),
  );

/** The reserve question takes over the time that is left, and begins to appear at this moment. */
export async function readFlipped(
  flipQuestion: Question,
  replaced: QuestionInPlay,
  clock: Clock,
): Promise<QuestionInPlay> {
  const flipped = await prepare(flipQuestion, clock);
  const times = clock.isOwnPace ? flipped.times : { ...replaced.times, appearsAt: clock.now() };
  return { ...flipped, times, flippedWithQuestionId: replaced.question.questionId };
}

/** The question that is to be played: the one sent, or the one that the player has flipped it to. */
async function readQuestion(
  { lifelineRedeemed, flipQuestion }: QuestionReply,
  sent: Question,
  clock: Clock,
) {
  const question = await prepare(sent, clock);
  if (lifelineRedeemed !== 'flip_the_question' || !flipQuestion?.questionId) return question;
  // It was on the screen before: its text or picture does not appear bit by bit again.
  return { ...(await readFlipped(flipQuestion, question, clock)), times: question.times };
}

/** A question as the player left it: with answer, lifeline, gaps and order. */
export async function readArrival(
  reply: QuestionReply,
  sent: Question,
  clock: Clock,
): Promise<Arrival> {
  const { lifelineRedeemed, lifelineRedeemInfo, flipQuestion } = reply;
  const fresh = await readQuestion(reply, sent, clock);
  const helped = lifelineRedeemed ? withLifeline(fresh, lifelineRedeemed) : fresh;
  const question = reply.hasUserAlreadyRespondedOnQuestion
    ? withAnswer(helped, reply.userSelectedOptions ?? [], reply.totalTimeTakenInSeconds ?? 0)
    : helped;
  const { usedLifelineCount = 0, isFlipTheQuestionRedeemed = false } = lifelineRedeemInfo ?? {};
  const hasFlip = Boolean(flipQuestion?.questionId);
  return {
    question,
    questionIndex: sent.ongoingQuestionIndex ?? 0,
    ...(hasFlip && { flipQuestion }),
    lifelineRedeemInfo: {
      usedLifelineCount,
      isFlipTheQuestionRedeemed: isFlipTheQuestionRedeemed || !hasFlip,
    },
    userScore: reply.userScore ?? 0,
    opponentScore: reply.opponentScore ?? 0,
    ...(reply.questionCount && { questionCount: reply.questionCount }),
  };
}
