/*
 * Adds up what each player has won over all the given quizzes and serves the list, highest sum
 * first, to players and visitors alike. Wins are derived from the standings of each quiz, and
 * those of sealed quizzes are kept in memory, so that long-finished ones are not ranked again on
 * each call.
 */
import { personWithId } from '../../accounts/players';
import type { Answer } from '../../core/answers';
import type { Moment } from '../../core/area';
import { anyone, signedIn } from '../../core/calls';
import { paged, paging, type Page } from '../../core/paging';
import type { Id } from '../../core/records';
import { isSealed } from '../../core/seal';
import type { Quiz } from '../state';
import { prizeAt, standingsOf } from './standings';

type Win = { userId: Id; total: number };

const winsIn = (moment: Moment, quiz: Quiz): Win[] => {
  const known = winsOfThePast.get(quiz);
  if (known) return known;
  const wins = standingsOf(moment, quiz)
    .map((standing, index) => {
      const { total } = prizeAt(moment, quiz, index + 1, standing);
      return { userId: standing.userId, total };
    })
    .filter(({ total }) => total > 0);
  // Other quizzes are worked out anew each time, since their wins could still change.
  if (isSealed(quiz)) winsOfThePast.set(quiz, wins);
  return wins;
};
/**
 * Weak keys let a quiz that is dropped elsewhere take its kept wins with it.
 */
const winsOfThePast = new WeakMap<Quiz, Win[]>();

/** Who has won how much, in those of the quizzes that are over. */
export const winners = (
  moment: Moment,
  page: Page,
  quizzes: Iterable<Quiz> = moment.world.quizzes.byId.values(),
): Answer => {
  const sums = new Map<Id, number>();
  for (const quiz of quizzes) {
    // A quiz whose end is exactly now already counts.
    if (quiz.isCancelled || quiz.prizes.pool === 0 || quiz.endsAt > moment.now) continue;
    for (const { userId, total } of winsIn(moment, quiz)) {
      sums.set(userId, (sums.get(userId) ?? 0) + total);
    }
  }
  // The sort is stable, so players with equal sums stay in the order in which they were first met.
  const best = [...sums].sort(([, one], [, other]) => other - one);
  return paged(
    best,
    page,
    ([userId, totalPrizeAmountInInr]) => ({
      userInfo: personWithId(moment.world, userId),
      totalPrizeAmountInInr,
    }),
    (shown) => ({ winners: shown }),
  );
};

export const winnerCalls = [
  signedIn.get('v1 user/mcq/overall/amount/winner/all/get', paging, (call) =>
    winners(call, call.query),
  ),
  anyone.get('v1 pl/mcq/overall/amount/winner/all/get', paging, (call) =>
    winners(call, call.query),
  ),
];
