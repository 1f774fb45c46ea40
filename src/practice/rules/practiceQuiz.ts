import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';

export type PracticeAction = 'play' | 'resume' | 'response' | 'leaderboard';

type Progress = Partial<Pick<PracticeQuiz, 'hasUserResponded' | 'userMcqResponse'>>;

/** What a player can do with the quiz now. */
export function getPracticeActions(quiz: Progress): readonly PracticeAction[] {
  if (!quiz.hasUserResponded) return ['play'];
  return quiz.userMcqResponse?.isEditable ? ['resume'] : ['response', 'leaderboard'];
}

export const getEnd = ({ hasEndDate, endDate }: PracticeQuiz) =>
  hasEndDate && endDate ? Date.parse(endDate) : Infinity;

/** Whether others can still play: leaderboard and right answers show once the quiz has closed. */
export const isClosingLater = (quiz: PracticeQuiz, now: number) =>
  getEnd(quiz) > now && getEnd(quiz) < Infinity;

/**
 * What a player sees who opens the quiz. waiting: they have finished it, and the leaderboard opens when the
 * quiz closes.
 */
export function getEntrance(quiz: PracticeQuiz, now: number): 'play' | 'waiting' | 'leaderboard' {
  if (getEnd(quiz) <= now) return 'leaderboard';
  const { isEditable } = quiz.userMcqResponse ?? {};
  if (isEditable !== false) return 'play';
  return isClosingLater(quiz, now) ? 'waiting' : 'leaderboard';
}

/** Seconds on the clock: less what the player has used before, and never past the quiz's end. */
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

/** Whether the seconds that are left have passed a full minute since they were last read. */
export const hasPassedMinute = (before: number, after: number) =>
  Math.floor((before - 1) / 60) > Math.floor((after - 1) / 60);

/** Random numbers that are the same for the same seed: a player who comes back finds the same order. */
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
