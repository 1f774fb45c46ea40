import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { startPauses } from '@/core/kit/startPauses';
import { within } from '@/core/kit/within';
import { analytics } from '@/core/services/analytics';
import { readServiceTime } from '@/core/services/getServiceTime';
import { logger } from '@/core/services/logger';
import type { QuestionReply } from '@/core/services/records/question';
import { hasMissedQuestion } from '../../rules/knockout';
import { isCorrectResponse } from '../../rules/questionInPlay';
import { getTimeToNextPhase } from '../../rules/questionTimes';
import { fetchPictures } from '../fetchPictures';
import { firstReply, type McqReply } from '../mcqSocketService';
import { answersUnderWay } from './answers';
import { readArrivalAsLeft } from './keepMoves';
import { getTotals, isOnStage, type Stage } from './play';
import type { PlayRoom } from './playRoom';
import { watchSchedule } from './watchSchedule';

/** Between two requests for a question that is not there yet. */
const ASK_AGAIN = 500;
/** The clock may be corrected, or an answer may end the time of a question early. */
const LOOK_AGAIN = 250;
/** So long the line is left to the pictures of a question before those of the next one are read. */
const OWN_PICTURES = 3000;
/** How long a question that has come waits for the service's time. */
const CLOCK = 2000;
/** How long players at their own pace wait for it in all: only the call for the time may fail. */
const LONGEST_WAIT = 10_000;
/** A service may refuse a question that is not there yet: only after so long it means the player. */
const REFUSED = 15_000;

function track({ quiz, request }: PlayRoom, { reply, mode }: McqReply) {
  analytics.trackEvent(mixpanelEvents.prized.MCQ_V2_API_SOCKET_RESPONSE_STATUS, {
    mcqId: quiz._id,
    mcqType: quiz.mcqType,
    code: reply?.code,
    status: reply?.status,
    message: reply?.message,
    eventMode: mode,
    calledFor: 'question',
    dailySeriesMcqId: request.dailySeriesMcqId,
  });
}

/** Takes the player from question to question, by the service's clock, until the play is over. */
export async function runQuestions(room: PlayRoom): Promise<void> {
  const { get, tell, quiz, latest, source, lifetime, clock } = room;
  const isKnockout = quiz.mcqType === 'knockout';
  const schedule = watchSchedule(room);
  let refusedSince: number | undefined;
  let first = firstReply<QuestionReply>();
  /** What the service says of a knockout without the player's last answer is not its last word. */
  const isSending = () =>
    isKnockout && answersUnderWay.get().some(({ mcqId }) => mcqId === quiz._id);
  if (isKnockout) lifetime.on(answersUnderWay.subscribe(() => void (first = firstReply())));
  lifetime.on(
    serverClock.subscribe((correction) => {
      if (serverClock.isMeasured()) tell({ event: 'clockSet', correction });
    }),
  );
  let pauses = startPauses(room.longestPause);
  room.onChange((_, play, before) => {
    const isSame = play.questionIndex === before.questionIndex && play.session === before.session;
    // What was asked for the question before, or before the player chose this phone, counts no longer.
    if (!isSame) first = firstReply();
    if (play.isCutOff && !before.isCutOff) pauses = startPauses(room.longestPause);
  });

  const pause = (ms: number) => new Promise<void>((resolve) => lifetime.after(ms, resolve));
  /** A silent service is asked more rarely than one that answers. */
  const waitAWhile = (ms: number) => (get().isCutOff ? pauses.next() : pause(ms));
  const reach = (stage: Stage) => tell({ event: 'stageReached', stage });
  let waitsSince = serverClock.elapsed();
  function waitsForTime() {
    const isKnown = serverClock.isMeasured();
    if (isKnown) waitsSince = serverClock.elapsed();
    const isInVain = source.isOwnPace && serverClock.elapsed() - waitsSince > LONGEST_WAIT;
    return !isKnown && !isInVain;
  }
  function isRunning() {
    return isOnStage(get()) && get().session.phase !== 'ended' && !lifetime.isOver();
  }
  /** Until the player has chosen a phone, nothing happens on this one. */
  const isContested = () => get().session.phase === 'contested';

  /** The service may still send the question that is on the screen. */
  function findNew({ ongoingQuestion }: QuestionReply) {
    const { questionIndex, isOutdated } = get();
    const next = isOutdated ? questionIndex : questionIndex + 1;
    const isNew = (ongoingQuestion?.ongoingQuestionIndex ?? Infinity) >= next;
    return ongoingQuestion?.questionId && isNew ? ongoingQuestion : undefined;
  }

  /** The questions on the device do not tell what has happened since the quiz was loaded. */
  const withWhatHappened = ({ reply, mode }: McqReply<QuestionReply>) =>
    mode === 'device' && get().question && !get().isOutdated && reply?.data
      ? { ...reply.data, ...getTotals(get()), lifelineRedeemInfo: get().lifelineRedeemInfo }
      : reply?.data;

  /** In a knockout the next question may show that there is none for this player. */
  function getEnd(reply: QuestionReply): Stage | undefined {
    if (!isKnockout || !reply.ongoingQuestion?.ongoingQuestionIndex) return undefined;
    if (reply.isKnockoutFinished) return get().question ? 'ended' : 'missed';
    return hasMissedQuestion(reply) ? 'wasKnockedOut' : undefined;
  }

  /** Whether a new question is on the screen now. */
  async function take(reply: QuestionReply): Promise<boolean> {
    const sent = findNew(reply);
    if (!sent) return false;
    const end = getEnd(reply);
    if (end && isSending()) return false;
    if (end) reach(end);
    const arrival = end ? undefined : await readArrivalAsLeft(room, reply, sent);
    if (!arrival || !isRunning() || isContested()) return false;
    tell({ event: 'questionCame', arrival, now: clock.now() });
    lifetime.after(OWN_PICTURES, () => {
      void fetchPictures(latest.get(), arrival.questionIndex + 1);
    });
    return true;
  }

  /** A phone whose clock was never set must not end anything by itself. */
  function hasQuizEnded({ reply, mode }: McqReply<QuestionReply>) {
    if (source.isOwnPace)
      return (reply?.data?.questionCount ?? Infinity) <= get().questionIndex + 1;
    const isSure = serverClock.isMeasured() || (reply && mode !== 'device');
    return isSure && serverClock.now() > Date.parse(latest.get().endDate);
  }

  /** When a duel does not say when it ends, its questions tell. */
  const isEndless = () => !source.isOwnPace && !latest.get().endDate;

  const isNo = ({ reply }: McqReply<QuestionReply>) =>
    reply !== undefined &&
    (reply.status !== statusString.success || (isEndless() && !reply.data?.ongoingQuestion));

  /** Only players at their own pace never come too early. */
  const isRefused = () =>
    refusedSince !== undefined &&
    (source.isOwnPace || serverClock.elapsed() - refusedSince > REFUSED);

  /** The play may be over, or the quiz is not where the player waits for it. */
  async function findReason(answer: McqReply<QuestionReply>) {
    const { reply } = answer;
    const hasEnded = () => isRefused() || hasQuizEnded(answer);
    const read = reply && !reply.data?.ongoingQuestion ? schedule.read() : undefined;
    if (hasEnded()) await read;
    if (!isRunning()) return;
    if (schedule.isCalledOff()) reach('calledOff');
    else if (hasEnded()) reach(get().question ? 'ended' : 'missed');
  }

  async function askNext(): Promise<boolean> {
    const asked = first;
    const wasTimeKnown = serverClock.isMeasured();
    const clockSet = readServiceTime();
    if (get().isOutdated) await latest.refresh();
    const answer = await source.ask(get().questionIndex + 1, room.describeQuiz(), asked);
    await within(CLOCK, clockSet);
    // It may lack an answer that was given since, here or on the player's other phone.
    if (!isRunning() || asked !== first) return false;
    if (answer.reply && answer.mode !== 'device') first = firstReply();
    if (room.isLeagueOver()) {
      reach(get().question ? 'ended' : 'missed');
      return false;
    }
    track(room, answer);
    refusedSince = isNo(answer) ? (refusedSince ?? serverClock.elapsed()) : undefined;
    // By a phone's clock, whoever sets it ahead would see questions early, and what is right. And a question that
    // was left at their own pace would go on at any time.
    const isEarly = answer.mode === 'device' && !wasTimeKnown;
    const needsTime = source.isOwnPace || isEarly || serverClock.hasJumped();
    const isWaiting = needsTime && waitsForTime();
    tell({ event: 'serviceHeard', isSilent: !answer.reply || isWaiting });
    if (isWaiting || isEarly) return false;
    const data = withWhatHappened(answer);
    try {
      if (data && (await take(data))) return true;
    } catch (error) {
      logger.error('ERROR ::: a question could not be read', error);
    }
    if (isRunning()) await findReason(answer);
    return false;
  }

  /** Whether the question has to wait for the player's choice, or for the service's time. */
  async function isHeld() {
    const isWaiting = () => waitsForTime() && serverClock.hasJumped();
    if (isWaiting())
      tell({ event: 'serviceHeard', isSilent: !(await within(CLOCK, readServiceTime())) });
    return isContested() || isWaiting();
  }

  /** In a knockout only a right answer leads to the next question. */
  function settleKnockout() {
    const { question, knockoutResult, phase } = get();
    if (!isKnockout || !question || phase === 'answering' || phase === 'result') return;
    if (!isCorrectResponse(question)) reach('knockedOut');
    else if (knockoutResult) reach('ended');
  }

  async function playQuestion() {
    while (isRunning() && !get().isOutdated) {
      if (await isHeld()) {
        await waitAWhile(LOOK_AGAIN);
        continue;
      }
      const now = serverClock.now();
      tell({ event: 'timePassed', now });
      settleKnockout();
      const { question, phase, questionIndex, questionCount } = get();
      if (!question || phase === 'over') {
        if (isRunning() && questionIndex >= questionCount - 1) reach('ended');
        return;
      }
      await pause(Math.min(getTimeToNextPhase(question.times, now), LOOK_AGAIN));
    }
  }

  while (isRunning()) {
    if (isContested()) await pause(LOOK_AGAIN);
    else if (await askNext()) await playQuestion();
    else await waitAWhile(ASK_AGAIN);
  }
}
