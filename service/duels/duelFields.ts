import { personWithId } from '../accounts/players';
import type { Viewer } from '../core/area';
import type { Quiz } from '../quizzes/state';
import { isDuel } from './duel';

/** What a duel's record has besides the fields of every quiz. */
export const duelFields = ({ world, user }: Viewer, quiz: Quiz) => {
  if (!isDuel(quiz)) return {};
  const { category } = quiz;
  const { requester, opponent } = quiz.duel;
  const personOfSide = ({ userId }: { userId: string }) => ({
    ...personWithId(world, userId),
    // "Challenge again" sends the person back to us, and this with it.
    questionCategory: category,
  });
  const opponentInfo = personOfSide(opponent);
  const other = user?._id === opponent.userId ? requester : opponent;
  return {
    userInfo: personOfSide(requester),
    opponentInfo,
    opponentUser: { userId: opponentInfo._id, userName: opponentInfo.name },
    duelInfo: { requesterVnr: requester.rating, opponentVnr: opponent.rating },
    vnr: other.rating,
  };
};
