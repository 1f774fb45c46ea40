import type { Answer } from '../../core/answers';
import type { Viewer } from '../../core/area';
import { fingerprint } from '../../core/ids';
import type { Id } from '../../core/records';
import { quizzesOf } from '../entries';
import { kindOf } from '../kinds';
import { quizRecord } from '../quizRecord';
import type { Quiz } from '../state';

/** The player's word that two quizzes at one time are meant. */
const overlapToken = (quiz: Quiz, userId: Id) => fingerprint(`overlap ${quiz._id} ${userId}`);

const clashesWith = (viewer: Viewer, quiz: Quiz): Quiz[] => {
  const earliestStart = (one: Quiz) => kindOf(viewer, one).mayStartFrom?.(one) ?? one.startsAt;
  return quizzesOf(viewer.world, viewer.user?._id ?? '')
    .map((held) => held.quiz)
    .filter(
      (held) =>
        !held.isCancelled &&
        // An arena counts from its opening on, and what ran then may be over.
        viewer.now <= held.endsAt &&
        !kindOf(viewer, held).isOpenEnded &&
        earliestStart(held) < quiz.endsAt &&
        earliestStart(quiz) < held.endsAt,
    );
};

/** Asks for that word, with the quizzes that clash; nothing when it is not needed or was given. */
export const confirmOverlap = (
  viewer: Viewer,
  quiz: Quiz,
  token: string | undefined,
): Answer | undefined => {
  const rightToken = overlapToken(quiz, viewer.user?._id ?? '');
  if (kindOf(viewer, quiz).isOpenEnded || token === rightToken) return undefined;
  const clashes = clashesWith(viewer, quiz);
  if (clashes.length === 0) return undefined;
  return {
    status: 'user_already_registered_for_overlapping_quizzes',
    data: { token: rightToken, overlappingMcqs: clashes.map((clash) => quizRecord(viewer, clash)) },
  };
};
