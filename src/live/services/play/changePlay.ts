import * as answering from '../../rules/answering';
import { withLifeline, withoutLifeline, type QuestionInPlay } from '../../rules/questionInPlay';
import { getQuestionPhase, withAnswersEnded, withCorrection } from '../../rules/questionTimes';
import type { McqEvent } from '../mcqEvents';
import { changeSession } from '../session';
import type { Moment, Play, PlayEvent } from './play';

type Changes = {
  [Name in PlayEvent['event']]?: (play: Play, event: Extract<PlayEvent, { event: Name }>) => Play;
};

const withQuestion = (play: Play, question: QuestionInPlay): Play =>
  question === play.question ? play : { ...play, question };

/** Touches count only while the time for answers runs, and once it is clear on which phone. */
function withTouch(play: Play, touch: (question: QuestionInPlay) => QuestionInPlay): Play {
  const { question, phase, session, isOutdated } = play;
  if (!question || phase !== 'answering' || session.phase !== 'alone' || isOutdated) return play;
  const touched = withQuestion(play, touch(question));
  return touched === play ? play : { ...touched, isPlayedHere: true };
}

/** The clock decides on the phase; an answer that is still open when its time ends is empty. */
function atTime(play: Play, now: number): Play {
  const { question } = play;
  const phase = question && getQuestionPhase(question.times, now);
  if (!phase || phase === play.phase) return play;
  // After the end of the whole question the service takes no answer, so none is sent. In a league none is late.
  const isTooLate = phase === 'over' && !play.isOwnPace;
  const isEmpty = phase !== 'answering' && !isTooLate;
  return { ...play, phase, question: isEmpty ? answering.timeUp(question) : question };
}

/** A press that may complete the answer. In a league that also ends the time for answers. */
function withPress(
  play: Play,
  { now, score }: Moment,
  touch: (question: QuestionInPlay, score: number) => QuestionInPlay,
): Play {
  const touched = withTouch(play, (question) => touch(question, score));
  const { question, isOwnPace } = touched;
  if (touched === play || !isOwnPace || question?.answerPhase !== 'standing') return touched;
  const times = withAnswersEnded(question.times, now);
  return atTime({ ...touched, question: { ...question, times } }, now);
}

function withLifelineUsed(
  play: Play,
  { label, flipped }: Extract<PlayEvent, { event: 'lifelineUsed' }>,
): Play {
  const { question, lifelineRedeemInfo: redeemed } = play;
  if (!question) return play;
  return {
    ...play,
    isPlayedHere: true,
    question: withLifeline(flipped ?? question, label),
    lifelineRedeemInfo: {
      usedLifelineCount: redeemed.usedLifelineCount + 1,
      isFlipTheQuestionRedeemed: redeemed.isFlipTheQuestionRedeemed || flipped !== undefined,
    },
  };
}

function withLifelineRefused(
  play: Play,
  { label, before }: Extract<PlayEvent, { event: 'lifelineRefused' }>,
): Play {
  const { question, lifelineRedeemInfo: redeemed } = play;
  const isFlip = label === 'flip_the_question';
  const next = {
    ...play,
    lifelineRedeemInfo: {
      usedLifelineCount: Math.max(0, redeemed.usedLifelineCount - 1),
      isFlipTheQuestionRedeemed: redeemed.isFlipTheQuestionRedeemed && !isFlip,
    },
  };
  if (!question || !isAbout(play, before.question.questionId)) return next;
  return withQuestion(next, question.answerPhase === 'open' ? before : withoutLifeline(question));
}

/** News may name the question that this player has flipped away. */
const isAbout = ({ question }: Play, questionId: string) =>
  question?.question.questionId === questionId || question?.flippedWithQuestionId === questionId;

const withSession = (play: Play, news: McqEvent): Play => ({
  ...play,
  session: changeSession(play.session, news),
});

const changes: Changes = {
  questionCame: (play, { arrival, now }) => ({
    ...play,
    // Each question brings its own, or none.
    flipQuestion: undefined,
    ...arrival,
    stage: 'playing',
    isOutdated: false,
    // For a player who comes late the time may be up.
    phase: getQuestionPhase(arrival.question.times, now),
    totalUserAnsweredCount: 0,
    participationMetrics: undefined,
    opponentQuestionAnsweredInfo: undefined,
  }),
  timePassed: (play, { now }) =>
    // What the player has done on another phone is not known here yet.
    play.session.phase !== 'alone' || play.isOutdated ? play : atTime(play, now),
  clockSet: (play, { correction }) => {
    const { question } = play;
    if (!question?.times.isGuessed) return play;
    return {
      ...play,
      question: { ...question, times: withCorrection(question.times, correction) },
    };
  },

  optionSelected: (play, { optionId, ...moment }) =>
    withPress(play, moment, (question, score) => answering.selectOption(question, optionId, score)),
  wordSelected: (play, { index }) =>
    withTouch(play, (question) => answering.selectWord(question, index)),
  wordsReset: (play) => withTouch(play, answering.resetWords),
  optionMoved: (play, { from, to }) =>
    withTouch(play, (question) => answering.moveOption(question, from, to)),
  numberSelected: (play, { number }) =>
    withTouch(play, (question) => answering.selectNumber(question, number)),
  submitted: (play, moment) => withPress(play, moment, answering.submit),
  answerSettled: (play, { questionId, verdict }) =>
    play.question?.question.questionId === questionId
      ? withQuestion(play, answering.settle(play.question, verdict))
      : play,
  lifelineUsed: withLifelineUsed,
  lifelineRefused: withLifelineRefused,

  boardCame: (play, { board }) => ({ ...play, ...board }),
  outcomeCame: (play, { outcome }) => ({ ...play, outcome }),
  serviceHeard: (play, { isSilent }) =>
    isSilent === play.isCutOff ? play : { ...play, isCutOff: isSilent },
  knockoutDecided: (play, { result }) => ({ ...play, knockoutResult: result }),
  ongoing_mcq_question_participation_metrics_updated: (play, { data }) =>
    isAbout(play, data.questionId) && data.answeredCount > play.totalUserAnsweredCount
      ? { ...play, totalUserAnsweredCount: data.answeredCount }
      : play,
  duel_opponent_question_answered: (play, { data }) =>
    isAbout(play, data.questionId) ? { ...play, opponentQuestionAnsweredInfo: data } : play,

  vornelle_another_session_active: withSession,
  vornelle_end_active_session: withSession,
  deviceChosen: (play) => ({
    ...play,
    session: { phase: 'alone' },
    isPlayedHere: true,
    // Every play of a league is on one phone only.
    isOutdated: play.question !== undefined && !play.isOwnPace,
  }),
  stageReached: (play, { stage }) => ({ ...play, stage }),
};

export function changePlay(play: Play, event: PlayEvent): Play {
  const change = changes[event.event] as ((play: Play, event: PlayEvent) => Play) | undefined;
  return change?.(play, event) ?? play;
}
