import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';

export type PracticeAction = 'play' | 'resume' | 'response' | 'leaderboard';

type Progress = Partial<Pick<PracticeQuiz, 'hasUserResponded' | 'userMcqResponse'>>;

/** What a player can do with the quiz now. */
export function getPracticeActions(quiz: Progress): readonly PracticeAction[] {
  if (!quiz.hasUserResponded) return ['play'];
  return quiz.userMcqResponse?.isEditable ? ['resume'] : ['response', 'leaderboard'];
}

const getEnd = ({ hasEndDate, endDate }: PracticeQuiz) =>
  hasEndDate && endDate ? Date.parse(endDate) : Infinity;

/** Others still play for a place: leaderboard and right answers can be seen once it has closed. */
export const isClosingLater = (quiz: PracticeQuiz, now: number) =>
  getEnd(quiz) > now && getEnd(quiz) < Infinity;

/**
 * Where the quiz leads whoever opens it. waiting: the player is through with it, and the leaderboard
 * comes when it closes.
 */
export function getEntrance(quiz: PracticeQuiz, now: number): 'play' | 'waiting' | 'leaderboard' {
  if (getEnd(quiz) <= now) return 'leaderboard';
  const { isEditable } = quiz.userMcqResponse ?? {};
  if (isEditable !== false) return 'play';
  return isClosingLater(quiz, now) ? 'waiting' : 'leaderboard';
}

/** Seconds on the clock: what the player has used before counts, and nobody plays past the end. */
export function getSecondsToPlay(quiz: PracticeQuiz, now: number): number {
  const used = quiz.userMcqResponse?.totalTimeTakenInSeconds ?? 0;
  const left = Math.min(quiz.allottedTimeInSeconds - used, (getEnd(quiz) - now) / 1000);
  return Math.max(0, Math.floor(left));
}

/** While others still play for a place, the right answers stay hidden. */
export function areAnswersShown(quiz: PracticeQuiz, now: number): boolean {
  const {
    associatedFlowId,
    associatedFlowType,
    leaderboardSnapshotCaptureTimestamp: snapshot,
  } = quiz;
  const isTalentHunt = Boolean(associatedFlowId) && associatedFlowType === 'talent_hunt';
  if (isTalentHunt && snapshot && Date.parse(snapshot) > now) return false;
  return !isClosingLater(quiz, now);
}

/** Whether a full minute was left at some moment on the way from one count of seconds to the next. */
export const hasPassedMinute = (before: number, after: number) =>
  Math.floor((before - 1) / 60) > Math.floor((after - 1) / 60);

/** Chance that repeats itself: a quiz that goes on stands as it was left. */
export function seededRandom(seed: string): () => number {
  let state = 0;
  for (const letter of seed) state = (Math.imul(state, 31) + letter.charCodeAt(0)) | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
