/*
 * Settles a duel as a job that falls due one second after its end. Both results are worked out
 * from the ratings as they stood before either is changed, and only then stored and sent. A side
 * without an entry, such as one of the people of the world, still gets its new rating but no
 * outcome and no event.
 */
import { personWithId } from '../accounts/players';
import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { entryOf } from '../quizzes/entries';
import { standingsOf } from '../quizzes/results/standings';
import { isDuel, type Duel } from './duel';
import { eloAfter } from './rules/elo';

/** Of both sides. Who did not come has lost; when nobody has scored, nobody has won. */
const resultsOf = (moment: Moment, quiz: Duel) => {
  const { world } = moment;
  const winner = standingsOf(moment, quiz).find(({ marks }) => marks > 0);
  const { requester, opponent } = quiz.duel;
  // The rating of today counts; the one that the duel began with only stands in when the account
  // is gone.
  const sides = [requester, opponent].map(({ userId, rating }) => ({
    userId,
    before: world.accounts.players.get(userId)?.rating ?? rating,
    isUserWinner: userId === winner?.userId,
  }));
  return sides.map((side, index) => {
    const other = sides[1 - index];
    const after = winner ? eloAfter(side.before, other.before, side.isUserWinner) : side.before;
    return { ...side, after };
  });
};

/** Decides a duel, moves both ratings and tells both players, each from their own side. */
export const endDuel = (moment: Moment, quizId: Id) => {
  const { world, outside } = moment;
  const quiz = world.quizzes.byId.get(quizId);
  if (!isDuel(quiz) || quiz.isSettled) return;
  // Marked before anything is changed, so that a second run returns above and cannot move the
  // ratings again.
  quiz.isSettled = true;
  const results = resultsOf(moment, quiz);
  results.forEach(({ userId, isUserWinner, before, after }, index) => {
    const player = world.accounts.players.get(userId);
    if (player) player.rating = after;
    const entry = entryOf(world, quizId, userId);
    if (!entry) return;
    // Without a winner both sides get rank 2.
    const rank = isUserWinner ? 1 : 2;
    const nothingWon = { players: 2, prize: 0, zelks: 0 };
    entry.outcome = { rank, ...nothingWon, ratingBefore: before, ratingAfter: after };
    const other = results[1 - index];
    outside.toUser(userId, 'duel_vnr_updated', {
      isUserWinner,
      oldVnr: before,
      newVnr: after,
      opponentOldVnr: other.before,
      opponentNewVnr: other.after,
      opponentUserName: personWithId(world, other.userId).name,
      questionCategory: quiz.category,
    });
  });
};
