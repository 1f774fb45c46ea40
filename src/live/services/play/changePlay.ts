import type { Lifeline } from '@/core/services/records/question';
import * as answering from '../../rules/answering';
import { withLifeline, type QuestionInPlay } from '../../rules/questionInPlay';
import { getTimesFrom, withAnswersEnded } from '../../rules/questionTimes';
import type { McqEvent } from '../mcqEvents';
import { changeSession } from '../session';
import type { Play, PlayEvent } from './play';

type Changes = {
  [Name in PlayEvent['event']]?: (play: Play, event: Extract<PlayEvent, { event: Name }>) => Play;
};

/** Touches count only while the time for answers runs. */
function withTouch(play: Play, touch: (question: QuestionInPlay) => QuestionInPlay): Play {
  if (!play.question || play.phase !== 'answering') return play;
  const question = touch(play.question);
  return question === play.question ? play : { ...play, question };
}

/** The reserve question takes over the time that is left. */
function getFlipped({ flipQuestion, isOwnPace }: Play, replaced: QuestionInPlay, now: number) {
  if (!flipQuestion) return replaced;
  return {
    ...flipQuestion,
    times: isOwnPace ? getTimesFrom(flipQuestion.question, now) : replaced.times,
    flippedWithQuestionId: replaced.question.questionId,
  };
}

function withLifelineUsed(play: Play, label: Lifeline, now: number): Play {
  const { question, lifelineRedeemInfo: redeemed } = play;
  if (!question) return play;
  const isFlip = label === 'flip_the_question';
  return {
    ...play,
    question: withLifeline(isFlip ? getFlipped(play, question, now) : question, label),
    flipQuestion: isFlip ? undefined : play.flipQuestion,
    lifelineRedeemInfo: {
      usedLifelineCount: redeemed.usedLifelineCount + 1,
      isFlipTheQuestionRedeemed: redeemed.isFlipTheQuestionRedeemed || isFlip,
    },
  };
}

/** Others may speak of the question that this player has flipped away. */
const isAbout = ({ question }: Play, questionId: string) =>
  question?.question.questionId === questionId || question?.flippedWithQuestionId === questionId;

const withSession = (play: Play, news: McqEvent): Play => ({
  ...play,
  session: changeSession(play.session, news),
});

const changes: Changes = {
  questionCame: (play, { arrival }) => ({
    ...play,
    ...arrival,
    stage: 'playing',
    // For somebody who comes late the clock closes it at once.
    phase: 'answering',
    flipQuestion: undefined,
    totalUserAnsweredCount: 0,
    participationMetrics: undefined,
    opponentQuestionAnsweredInfo: undefined,
  }),
  flipPrepared: (play, { questionIndex, flipQuestion }) =>
    questionIndex === play.questionIndex ? { ...play, flipQuestion } : play,
  phaseChanged: (play, { phase }) => ({ ...play, phase }),

  optionSelected: (play, { optionId, score }) =>
    withTouch(play, (question) => answering.selectOption(question, optionId, score)),
  wordSelected: (play, { index }) =>
    withTouch(play, (question) => answering.selectWord(question, index)),
  wordsReset: (play) => withTouch(play, answering.resetWords),
  optionMoved: (play, { from, to }) =>
    withTouch(play, (question) => answering.moveOption(question, from, to)),
  numberSelected: (play, { number }) =>
    withTouch(play, (question) => answering.selectNumber(question, number)),
  submitted: (play, { score }) => withTouch(play, (question) => answering.submit(question, score)),
  answersEnded: (play, { now }) =>
    withTouch(play, (question) => ({ ...question, times: withAnswersEnded(question.times, now) })),
  lifelineUsed: (play, { label, now }) => withLifelineUsed(play, label, now),

  boardCame: (play, { board }) => ({ ...play, ...board }),
  serviceHeard: (play, { isSilent }) =>
    isSilent === play.isCutOff ? play : { ...play, isCutOff: isSilent },
  knockoutDecided: (play, { knockoutWinnersIds }) => ({ ...play, knockoutWinnersIds }),
  ongoing_mcq_question_participation_metrics_updated: (play, { data }) =>
    isAbout(play, data.questionId) && data.answeredCount > play.totalUserAnsweredCount
      ? { ...play, totalUserAnsweredCount: data.answeredCount }
      : play,
  duel_opponent_question_answered: (play, { data }) =>
    isAbout(play, data.questionId) ? { ...play, opponentQuestionAnsweredInfo: data } : play,

  vornelle_another_session_active: withSession,
  vornelle_end_active_session: withSession,
  deviceChosen: (play) => ({ ...play, session: { phase: 'alone' } }),
  stageReached: (play, { stage }) => ({ ...play, stage }),
};

export function changePlay(play: Play, event: PlayEvent): Play {
  const change = changes[event.event] as ((play: Play, event: PlayEvent) => Play) | undefined;
  return change?.(play, event) ?? play;
}
