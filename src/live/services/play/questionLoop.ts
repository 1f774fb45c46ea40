import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { analytics } from '@/core/services/analytics';
import { logger } from '@/core/services/logger';
import type { Question, QuestionReply } from '@/core/services/records/question';
import { hasMissedQuestion } from '../../rules/knockout';
import { isCorrectResponse } from '../../rules/questionInPlay';
import {
  getQuestionPhase,
  getTimeToNextPhase,
  type QuestionPhase,
} from '../../rules/questionTimes';
import type { McqReply } from '../mcqSocketService';
import { sendAnswer } from './answers';
import { showBoard } from './boards';
import type { Stage } from './play';
import type { PlayRoom } from './playRoom';
import { readArrival, readFlipQuestion } from './readReply';

/** Between two requests for a question that is not there yet. */
const ASK_AGAIN = 500;
const FLIP_LATER = 50;
/** The clock may be set right in between. */
const LOOK_AGAIN = 1000;
/** How long the board waits for the player's own answer. */
const OWN_ANSWER = 1500;

/** Takes the player from question to question, by the service's clock. */
export function createQuestionLoop(room: PlayRoom) {
  const { get, tell, quiz, source, lifetime } = room;
  const isKnockout = quiz.mcqType === 'knockout';
  let isAsking = false;
  let lastAnswer = Promise.resolve();
  let stopTimer = () => {};

  const clock = { isOwnPace: source.isOwnPace, now: serverClock.now };
  const isOver = () => lifetime.isOver() || get().session.phase === 'ended';
  const pause = (ms: number) => new Promise<void>((resolve) => lifetime.after(ms, resolve));

  function track({ reply, mode }: McqReply) {
    analytics.trackEvent(mixpanelEvents.prized.MCQ_V2_API_SOCKET_RESPONSE_STATUS, {
      mcqId: quiz._id,
      mcqType: quiz.mcqType,
      code: reply?.code,
      status: reply?.status,
      message: reply?.message,
      eventMode: mode,
      calledFor: 'question',
      dailySeriesMcqId: room.request.dailySeriesMcqId,
    });
  }

  async function showQuestion(reply: QuestionReply, sent: Question) {
    const arrival = await readArrival(reply, sent, clock);
    if (isOver()) return;
    tell({ event: 'questionCame', arrival });
    // The question goes onto the screen first.
    lifetime.after(FLIP_LATER, () => void prepareFlip(reply));
  }

  async function prepareFlip(reply: QuestionReply) {
    const { questionIndex } = get();
    const flipQuestion = await readFlipQuestion(reply, clock);
    if (flipQuestion) tell({ event: 'flipPrepared', questionIndex, flipQuestion });
  }

  /** A question that is just ending is no new one. */
  const findNew = ({ ongoingQuestion }: QuestionReply) =>
    ongoingQuestion?.questionId &&
    (ongoingQuestion.ongoingQuestionIndex ?? Infinity) > get().questionIndex
      ? ongoingQuestion
      : undefined;

  const reach = (stage: Stage) => tell({ event: 'stageReached', stage });
  const finish = () => reach(get().question ? 'ended' : 'missed');

  /** Whether the reply has settled how it goes on. */
  async function take(reply: QuestionReply): Promise<boolean> {
    const sent = findNew(reply);
    if (!sent) return false;
    if (isKnockout && sent.ongoingQuestionIndex) {
      if (reply.isKnockoutFinished) finish();
      else if (hasMissedQuestion(reply)) reach('wasKnockedOut');
      if (get().stage !== 'playing' && get().stage !== 'loading') return true;
    }
    await showQuestion(reply, sent);
    return true;
  }

  /** The device does not know which lifelines went since the quiz was loaded. */
  const withLifelines = ({ reply, mode }: McqReply<QuestionReply>) =>
    mode === 'device' && get().question && reply?.data
      ? { ...reply.data, lifelineRedeemInfo: get().lifelineRedeemInfo }
      : reply?.data;

  const hasQuizEnded = (reply?: QuestionReply) =>
    source.isOwnPace
      ? (reply?.questionCount ?? Infinity) <= get().questionIndex + 1
      : serverClock.now() > Date.parse(quiz.endDate);

  /** Whether that has settled how it goes on; a question that cannot be read is passed over. */
  async function ask(): Promise<boolean> {
    const answer = await source.ask(get().questionIndex + 1, room.describeQuiz());
    if (isOver()) return true;
    track(answer);
    tell({ event: 'serviceHeard', isSilent: !answer.reply });
    const data = withLifelines(answer);
    try {
      if (data && (await take(data))) return true;
    } catch (error) {
      logger.error('ERROR ::: a question could not be read', error);
    }
    const isRefused = answer.reply !== undefined && answer.reply.status !== statusString.success;
    if (!isRefused && !hasQuizEnded(data)) return false;
    finish();
    return true;
  }

  async function askNext() {
    if (isAsking) return;
    isAsking = true;
    while (!(await ask())) await pause(ASK_AGAIN);
    isAsking = false;
    follow();
  }

  function changePhase(phase: QuestionPhase) {
    const { question, phase: before } = get();
    tell({ event: 'phaseChanged', phase });
    if (before !== 'answering' || phase === 'over') return;
    if (!question?.isAnswered) answerWith();
    void within(OWN_ANSWER, lastAnswer).then(() => showBoard(room));
  }

  function answerWith() {
    const { question } = get();
    if (question) lastAnswer = sendAnswer(room, question);
  }

  function goOn() {
    const { questionCount, questionIndex, stage } = get();
    if (stage !== 'playing') return;
    if (questionIndex < questionCount - 1) void askNext();
    else reach('ended');
  }

  /** In a knockout only a right answer leads to the next question. */
  function settleKnockout() {
    const { question, knockoutWinnersIds } = get();
    if (!isKnockout || !question) return;
    if (!isCorrectResponse(question)) reach('knockedOut');
    else if (knockoutWinnersIds) reach('ended');
  }

  /** Brings the play to the phase that the clock says, and wakes up for the next one. */
  function follow() {
    stopTimer();
    const { question, phase, stage } = get();
    if (!question || stage !== 'playing' || isOver()) return;
    const now = serverClock.now();
    const current = getQuestionPhase(question.times, now);
    if (current !== phase) changePhase(current);
    if (current === 'leaderboard' || current === 'over') settleKnockout();
    if (current === 'over') return goOn();
    const rest = Math.min(getTimeToNextPhase(question.times, now), LOOK_AGAIN);
    stopTimer = lifetime.after(rest, follow);
  }

  return { askNext, follow, answerWith };
}
