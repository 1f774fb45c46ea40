import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import { askAgain } from '@/core/services/askAgain';
import { cryptoService } from '@/core/services/cipher';
import type { Answer, Marks } from '@/core/services/records/question';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { Verdict } from '../../rules/answering';
import {
  getAnsweredIds,
  getSentence,
  isCorrectResponse,
  type QuestionInPlay,
} from '../../rules/questionInPlay';
import { loadLiveQuiz } from '../loadLiveQuiz';
import { firstReply, type McqReply } from '../mcqSocketService';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';
import { getQuestionKey } from './readReply';

/** So many milliseconds after the time is up the service still takes an answer. */
export const LATE_ANSWERS = 2000;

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

/** The same answer may be sent several times: the service counts it once. */
async function deliver(room: PlayRoom, question: QuestionInPlay): Promise<McqReply> {
  const { source, tell } = room;
  const isSamePlayer = samePlayer();
  const answer = await getAnswer(room, question);
  const properties = {
    ...room.describeQuiz(),
    questionId: answer.attemptedQuestionId,
    ongoingQuestionIndex: room.get().questionIndex + 1,
    marksScored: getMarks(question).marksScored,
    isAnsweredCorrect: isCorrectResponse(question),
    score: question.answeredScore ?? 0,
    selectedNumberFromRange: question.selectedNumberFromRange,
  };
  const first = firstReply();
  async function send() {
    const reply = await source.send(answer, properties, first);
    tell({ event: 'serviceHeard', isSilent: !reply.reply });
    return reply;
  }
  // In a league players do not wait for each other: an answer is in time until all of it is over.
  const isInTime = () =>
    source.isOwnPace
      ? !room.isLeagueOver(LATE_ANSWERS)
      : serverClock.now() <= question.times.endsAt + LATE_ANSWERS;
  const isWanted = () => question.isAnswered || canSendEmpty(room.get());
  const verdict = await askAgain(send, {
    isWanted: () => isSamePlayer() && isInTime() && isWanted(),
    isAnswer: ({ reply }) => reply !== undefined,
    longestPause: room.longestPause,
  });
  return verdict ?? { mode: 'device' };
}

const trackRefusal = (room: PlayRoom, question: QuestionInPlay, { reply, mode }: McqReply) =>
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

const tellPlayer = ({ reply }: McqReply) =>
  snackbarRef.showSnackbar(reply?.message || translationFn(textKeys.answerNotCounted), 'error');

/**
 * An empty answer says that the player had none. A phone that just lies there cannot know that: they may be
 * playing on another one.
 */
const canSendEmpty = ({ session, isPlayedHere }: Play) => session.phase === 'alone' && isPlayedHere;

/** An answer whose acknowledgement got lost is sent again, and may be refused for that alone. */
function getVerdict({ isAnswered }: QuestionInPlay, { reply }: McqReply): Verdict {
  if (reply?.status === statusString.success) return 'counted';
  return isAnswered ? 'doubted' : 'refused';
}

/** Whether an answer counts that the service has said nothing about, or has refused when it was sent again. */
async function findVerdict(room: PlayRoom, { question }: QuestionInPlay): Promise<Verdict> {
  const { quiz, source, lifetime } = room;
  // The record of a league names no answers.
  if (source.isOwnPace) return 'doubted';
  const reply = await askAgain(() => loadLiveQuiz(quiz._id), {
    isWanted: () => !lifetime.isOver(),
  });
  const answers = reply?.data?.userMcqResponse?.questionIdToResponseInfoObject;
  if (!answers) return 'doubted';
  const { userSelectedOptions = [] } = answers[question.questionId]?.userResponse ?? {};
  return userSelectedOptions.length > 0 ? 'counted' : 'refused';
}

/** Answers on their way, be it from a play that was left. */
export const answersUnderWay = createSignal<readonly { mcqId: string }[]>([]);

async function deliverInSight(room: PlayRoom, question: QuestionInPlay): Promise<McqReply> {
  const own = { mcqId: room.quiz._id };
  answersUnderWay.set([...answersUnderWay.get(), own]);
  return deliver(room, question).finally(() =>
    answersUnderWay.set(answersUnderWay.get().filter((one) => one !== own)),
  );
}

/** Sends each answer as soon as it is final, and tells the play whether it counted. */
export function followAnswers(room: PlayRoom) {
  async function settle(question: QuestionInPlay) {
    const settleAs = (verdict: Verdict) =>
      room.tell({ event: 'answerSettled', questionId: question.question.questionId, verdict });
    const isSent = question.isAnswered || canSendEmpty(room.get());
    const answer: McqReply = isSent ? await deliverInSight(room, question) : { mode: 'device' };
    const verdict = getVerdict(question, answer);
    settleAs(verdict);
    if (!isSent || verdict === 'counted') return;
    trackRefusal(room, question, answer);
    if (verdict !== 'doubted') return;
    const found = await findVerdict(room, question);
    settleAs(found);
    if (found === 'refused') tellPlayer(answer);
  }

  room.onChange((_, { question }, before) => {
    const isSame = question?.question.questionId === before.question?.question.questionId;
    const wasStanding = isSame && before.question?.answerPhase === 'standing';
    // The screen shows the press first.
    if (question?.answerPhase === 'standing' && !wasStanding)
      setTimeout(() => void settle(question));
  });
}
