import { here } from '../core/addresses';
import type { Viewer } from '../core/area';
import { entryOf } from '../quizzes/entries';
import { currentPool } from '../quizzes/results/standings';
import type { Quiz } from '../quizzes/state';
import { isArena } from './arena';
import { arenaTexts } from './texts';

/** What an arena's record has besides the fields of every quiz. */
export const arenaFields = (viewer: Viewer, quiz: Quiz) => {
  if (!isArena(quiz)) return {};
  const { world, user, language } = viewer;
  const { arena, code, createdBy } = quiz;
  const isIn = user && (createdBy.userId === user._id || entryOf(world, quiz._id, user._id));
  return {
    prizeDescription: arenaTexts.prize[language],
    inviteType: arena.isPrivate ? 'private' : 'public',
    hasArenaQuizStarted: arena.startedAt !== undefined,
    // Others get in only when they know it.
    lobbyJoiningCode: isIn ? code : undefined,
    // Whoever is in may bring others: the link lets them in.
    ...(isIn &&
      arena.isPrivate && {
        feedShareUrl: here(`/quiz/${quiz._id}?action=mcq-detail&code=${code}`),
      }),
    currentPrizePoolInInr: currentPool(viewer, quiz),
  };
};
