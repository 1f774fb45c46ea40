/*
 * Records what a player did with each question of a test and derives one of five statuses from it.
 * A question without an entry has not been visited; the status itself is never stored, so it can't
 * disagree with the entry. Each change returns a new sheet and leaves the old one as it was.
 * Restoring brings back answers only: marks, and questions seen without an answer, are not in the
 * result.
 */
import type { Id } from '@/core/services/records/common';
import type { ExamResponse } from './examRecords';

/** What the player did with a question that they have seen. */
type Entry = { optionId?: Id; isMarked: boolean };

/** By question. */
export type AnswerSheet = Readonly<Record<Id, Entry>>;

export const statuses = [
  'not_visited',
  'answered',
  'not_answered',
  'review',
  'answered_and_review',
] as const;

export type AnswerStatus = (typeof statuses)[number];

export function getStatus(sheet: AnswerSheet, questionId: Id): AnswerStatus {
  const entry = sheet[questionId] as Entry | undefined;
  if (!entry) return 'not_visited';
  if (entry.optionId) return entry.isMarked ? 'answered_and_review' : 'answered';
  return entry.isMarked ? 'review' : 'not_answered';
}

export const isMarked = (status: AnswerStatus) =>
  status === 'review' || status === 'answered_and_review';

const fresh: Entry = { isMarked: false };

/**
 * An `optionId` of undefined in the changes still overwrites the old one, which is how an answer
 * is taken back. Fields that are not named keep their value.
 */
const change = (sheet: AnswerSheet, questionId: Id, changes: Partial<Entry>): AnswerSheet => ({
  ...sheet,
  [questionId]: { ...(sheet[questionId] ?? fresh), ...changes },
});

/** What the service has kept of a test that the player has left. */
export const restoreSheet = (responses: readonly ExamResponse[]): AnswerSheet =>
  Object.fromEntries(
    responses.flatMap(({ questionId, userSelectedOptions: [picked] = [] }) =>
      picked ? [[questionId, { optionId: picked.optionId, isMarked: false }]] : [],
    ),
  );

/**
 * The empty change gives an unseen question a fresh entry, so it turns from "not_visited" to
 * "not_answered". One seen before keeps its answer and mark.
 */
export const visit = (sheet: AnswerSheet, questionId: Id) => change(sheet, questionId, {});

/** Without an option, the answer is taken back. The mark stays in both cases. */
export const setOption = (sheet: AnswerSheet, questionId: Id, optionId?: Id) =>
  change(sheet, questionId, { optionId });

export const toggleMark = (sheet: AnswerSheet, questionId: Id) =>
  change(sheet, questionId, { isMarked: !isMarked(getStatus(sheet, questionId)) });

/**
 * Goes by the ids given and not by the sheet, so unseen questions are counted and entries for
 * other questions are left out.
 */
export function countStatuses(sheet: AnswerSheet, questionIds: readonly Id[]) {
  const counts: Record<AnswerStatus, number> = {
    not_visited: 0,
    answered: 0,
    not_answered: 0,
    review: 0,
    answered_and_review: 0,
  };
  for (const id of questionIds) counts[getStatus(sheet, id)] += 1;
  return counts;
}
