import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import { cryptoService } from '@/core/services/cipher';
import type { Answer, Marks } from '@/core/services/records/question';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import {
  getAnsweredIds,
  getSentence,
  isCorrectResponse,
  type QuestionInPlay,
} from '../../rules/questionInPlay';
import type { McqReply } from '../mcqSocketService';
import type { PlayRoom } from './playRoom';
import { getQuestionKey } from './readReply';

/** The service still takes an answer that has been on its way for so long. */
const LATE_ANSWERS = 2000;
const PAUSE = 1000;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

function getMarks(question: QuestionInPlay): Marks {
  const { answeredScore = 0, task, selectedNumberFromRange } = question;
  return {
    totalTimeTakenInSeconds: answeredScore,
    marksScored: isCorrectResponse(question) ? answeredScore : 0,
    redeemedLifeLine: question.selectedLifeline,
    flippedWithQuestionId: question.flippedWithQuestionId,
    ...(task.kind === 'slider' && { selectedNumberFromRange }),
    ...(task.kind === 'jumble' && { selectedJumbleWordsSequence: getSentence(question) }),
  };
}

async function getAnswer({ request }: PlayRoom, question: QuestionInPlay): Promise<Answer> {
  const { questionId } = question.question;
  const marks = await cryptoService.encryptData(getMarks(question), getQuestionKey(questionId));
  return {
    mcqId: request.quiz._id,
    participationToken: request.participationToken,
    attemptedQuestionId: questionId,
    selectedOptionIds: getAnsweredIds(question),
    encryptedMarksScored: marks ?? undefined,
  };
}

/** A silent service is asked again as long as the answer can count; it takes each answer once. */
async function deliver(room: PlayRoom, question: QuestionInPlay): Promise<McqReply> {
  // First the screen answers the touch.
  await wait(0);
  const answer = await getAnswer(room, question);
  const { marksScored } = getMarks(question);
  const properties = {
    ...room.describeQuiz(),
    questionId: answer.attemptedQuestionId,
    ongoingQuestionIndex: room.get().questionIndex + 1,
    marksScored,
    isAnsweredCorrect: isCorrectResponse(question),
    score: question.answeredScore ?? 0,
    selectedNumberFromRange: question.selectedNumberFromRange,
  };
  for (;;) {
    const reply = await room.source.send(answer, properties);
    const isTooLate = serverClock.now() > question.times.endsAt + LATE_ANSWERS;
    room.tell({ event: 'serviceHeard', isSilent: !reply.reply });
    if (reply.reply || isTooLate) return reply;
    await wait(PAUSE);
  }
}

/** Goes on when the player leaves: an answer that was given is not lost. */
export async function sendAnswer(room: PlayRoom, question: QuestionInPlay): Promise<void> {
  const { reply, mode } = await deliver(room, question);
  if (reply?.status === statusString.success) return;
  analytics.trackEvent(mixpanelEvents.prized.MCQ_V2_API_SOCKET_RESPONSE_STATUS, {
    mcqId: room.quiz._id,
    mcqType: room.quiz.mcqType,
    questionId: question.question.questionId,
    code: reply?.code,
    status: reply?.status,
    message: reply?.message,
    eventMode: mode,
    calledFor: 'answer',
    dailySeriesMcqId: room.request.dailySeriesMcqId,
  });
  if (!question.isAnswered) return;
  snackbarRef.showSnackbar(reply?.message || translationFn(textKeys.answerNotCounted), 'error');
}
