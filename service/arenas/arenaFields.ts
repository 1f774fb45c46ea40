import { entryOf, registeredIds } from '../quizzes/entries';
import type { Viewer } from '../quizzes/quizRecord';
import type { Quiz } from '../quizzes/state';
import { arenaTexts } from './texts';

/** What an arena's record has besides the fields of every quiz. */
export const arenaFields = ({ world, now, user, language }: Viewer, quiz: Quiz) => {
  const { arena, code, fee, createdBy } = quiz;
  if (!arena) return {};
  const isIn = user && (createdBy.userId === user._id || entryOf(world, quiz._id, user._id));
  return {
    prizeDescription: arenaTexts.prize[language],
    inviteType: arena.isPrivate ? 'private' : 'public',
    hasArenaQuizStarted: arena.startedAt !== undefined,
    // Others get in only when they know it.
    lobbyJoiningCode: isIn ? code : undefined,
    // The lobby counts on in the same way.
    currentPrizePoolInInr: Math.round(registeredIds(world, quiz, now).length * fee * 80) / 100,
  };
};
