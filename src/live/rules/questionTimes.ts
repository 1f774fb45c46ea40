import type { Question } from '@/core/services/records/question';
import { mcqConfig } from './mcqConfig';

const { maxScore, totalAnimationDuration } = mcqConfig.config;
const CLOSING = totalAnimationDuration * 1000;
/** The end of the closing time, in which the leaderboard shows. */
const LEADERBOARD = 6000;

/** When a question runs, in milliseconds of the service's clock. */
export type QuestionTimes = {
  startsAt: number;
  answersEndAt: number;
  endsAt: number;
  /** How long the score falls from its highest to nothing. */
  answerTime: number;
  /** When a text or a picture begins to appear: later than the question that it came for. */
  appearsAt: number;
  /** By the phone's own clock, as long as the service has not told the time. */
  isGuessed?: boolean;
};

export type QuestionPhase = 'answering' | 'result' | 'leaderboard' | 'over';

const timesUntil = (endsAt: number, allottedTimeInSeconds: number): QuestionTimes => {
  const answersEndAt = endsAt - CLOSING;
  const answerTime = Math.max(0, allottedTimeInSeconds * 1000 - CLOSING);
  const startsAt = answersEndAt - answerTime;
  return { startsAt, answersEndAt, endsAt, answerTime, appearsAt: startsAt };
};

/** As the service has set them, for all players at once. */
export const getQuestionTimes = (question: Question, now: number): QuestionTimes =>
  timesUntil(
    Date.parse(question.questionEndTime) || now + question.allottedTimeInSeconds * 1000,
    question.allottedTimeInSeconds,
  );

/** For a player who goes at their own pace. */
export const getTimesFrom = ({ allottedTimeInSeconds }: Question, now: number): QuestionTimes =>
  timesUntil(now + allottedTimeInSeconds * 1000, allottedTimeInSeconds);

/** In a league the time for answers ends with the player's own answer. */
export const withAnswersEnded = (times: QuestionTimes, now: number): QuestionTimes => ({
  ...times,
  answersEndAt: now,
  endsAt: now + CLOSING,
});

/** Goes on where it is when the clock turns out to have been wrong by so much. */
export const withCorrection = (times: QuestionTimes, correction: number): QuestionTimes => ({
  startsAt: times.startsAt + correction,
  answersEndAt: times.answersEndAt + correction,
  endsAt: times.endsAt + correction,
  answerTime: times.answerTime,
  appearsAt: times.appearsAt + correction,
});

/** Decided by the clock alone, so it is right for players who come late or come back. */
export function getQuestionPhase({ answersEndAt, endsAt }: QuestionTimes, now: number) {
  if (now < answersEndAt) return 'answering';
  if (now < endsAt - LEADERBOARD) return 'result';
  return now < endsAt ? 'leaderboard' : 'over';
}

export function getTimeToNextPhase({ answersEndAt, endsAt }: QuestionTimes, now: number) {
  const next = [answersEndAt, endsAt - LEADERBOARD, endsAt].find((moment) => moment > now);
  return (next ?? now) - now;
}

/** Never below 0, also for a player whose clock is a little early. */
export const getElapsed = ({ startsAt }: QuestionTimes, now: number) => Math.max(0, now - startsAt);

/** A pace for each hundred points; each piece of a hundred costs a point as soon as it begins. */
function getPacedScore(elapsed: number, answerTime: number, shares: readonly number[]) {
  let rest = elapsed;
  let score: number = maxScore;
  for (const share of shares) {
    const length = answerTime * share;
    // The last digits of a fraction must not cost a point.
    if (rest < length) return score - Math.ceil((rest / length) * 100 - 1e-9);
    rest -= length;
    score -= 100;
  }
  return Math.max(0, score);
}

/**
 * What a right answer is worth at this moment, 0 to 1000. `shares` of the answer time, one for each
 * hundred points, make it fall at an uneven pace.
 */
export function getCurrentScore(times: QuestionTimes, now: number, shares?: readonly number[]) {
  const { answersEndAt, answerTime } = times;
  const left = Math.min(answersEndAt - now, answerTime);
  if (left <= 0) return 0;
  return shares
    ? getPacedScore(answerTime - left, answerTime, shares)
    : Math.floor((left * maxScore) / answerTime);
}
