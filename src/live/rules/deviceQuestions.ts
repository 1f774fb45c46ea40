import type { Question, QuestionReply, QuestionResponses } from '@/core/services/records/question';
import type { LiveQuiz } from './quizRecord';

/** The first question can be had a little before its start, the next ones shortly before theirs. */
const EARLY_FOR_FIRST = 2000;
const EARLY_FOR_NEXT = 1000;

const findOngoingIndex = (questions: readonly Question[], now: number) =>
  now < Date.parse(questions[0]?.questionStartTime) - EARLY_FOR_FIRST
    ? -1
    : questions.findIndex((one) => Date.parse(one.questionEndTime) > now + EARLY_FOR_NEXT);

/** The answer to a question, or to the one that came in its place. */
const findAnswer = (questionId: string, responses: QuestionResponses) =>
  responses[questionId] ??
  Object.values(responses).find((one) => one.flippedWithQuestionId === questionId);

/** The reply that the service would give, from the questions that lie on the device. */
export function getDeviceReply(quiz: Partial<LiveQuiz>, now: number): QuestionReply {
  const { decryptedQuestions: questions = [], decryptedFlipQuestions: flips = [] } = quiz;
  const { lifelineRedeemInfo, questionIdToResponseInfoObject: responses = {} } =
    quiz.userMcqResponse ?? {};
  const redeemed = lifelineRedeemInfo ?? {
    usedLifelineCount: 0,
    isFlipTheQuestionRedeemed: false,
  };
  const index = findOngoingIndex(questions, now);
  if (index < 0) return { lifelineRedeemInfo: redeemed };
  const { questionId } = questions[index];
  const answer = findAnswer(questionId, responses);
  return {
    ongoingQuestion: { ...questions[index], ongoingQuestionIndex: index },
    flipQuestion: flips[index % flips.length],
    lifelineRedeemInfo: redeemed,
    hasUserAlreadyRespondedOnQuestion: answer !== undefined,
    userSelectedOptions: answer?.userResponse?.userSelectedOptions,
    totalTimeTakenInSeconds: answer?.userResponse?.timeTaken,
    lifelineRedeemed: answer?.lifelineRedeemed,
  };
}
