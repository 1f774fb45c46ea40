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

/** Opens what is right about a question, and closes the marks of its answer. */
export const getQuestionKey = (questionId: string) =>
  questionId.slice(0, 8) + (appState.getUser()?.userId ?? '').slice(0, 8);

async function solve(question: Question): Promise<Solved> {
  const { correctOptions, questionId } = question;
  if (typeof correctOptions !== 'string') return { question, correctOptions };
  const { options = [] } = await cryptoService.getDecryptedObject<{ options: Option[] }>(
    correctOptions,
    getQuestionKey(questionId),
  );
  return { question, correctOptions: options };
}

type Clock = { isOwnPace: boolean; now: () => number };

const prepare = async (question: Question, { isOwnPace, now }: Clock): Promise<QuestionInPlay> =>
  prepareQuestion(
    await solve(question),
    isOwnPace ? getTimesFrom(question, now()) : getQuestionTimes(question, now()),
  );

export const readFlipQuestion = async ({ flipQuestion }: QuestionReply, clock: Clock) =>
  flipQuestion?.questionId ? prepare(flipQuestion, clock) : undefined;

/** The question that is to be played: the one sent, or the one that the player has flipped it to. */
async function readQuestion(reply: QuestionReply, sent: Question, clock: Clock) {
  const flipped =
    reply.lifelineRedeemed === 'flip_the_question' && (await readFlipQuestion(reply, clock));
  const question = await prepare(sent, clock);
  if (!flipped) return question;
  return { ...flipped, times: question.times, flippedWithQuestionId: sent.questionId };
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
  return {
    question,
    questionIndex: sent.ongoingQuestionIndex ?? 0,
    lifelineRedeemInfo: {
      usedLifelineCount,
      isFlipTheQuestionRedeemed: isFlipTheQuestionRedeemed || !flipQuestion?.questionId,
    },
    userScore: reply.userScore ?? 0,
    opponentScore: reply.opponentScore ?? 0,
    ...(reply.questionCount && { questionCount: reply.questionCount }),
  };
}
