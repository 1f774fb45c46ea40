import type { World } from '../../areas';
import type { Id } from '../../core/records';
import { rivalsOf } from '../crowd/rivals';
import { registeredIds } from '../entries';
import { kinds } from '../kinds';
import { noPrize, prizeFor, winnersAtMost, type Prize } from '../rules/prizes';
import { questionEnd } from '../rules/questionTimes';
import { knockoutEnd, type Contender, type Standing } from '../rules/ranking';
import type { Play, Quiz } from '../state';

/** Everybody who has answered by `now`, with what they have answered by then. */
export const contendersOf = (world: World, quiz: Quiz, now: number): Contender[] => {
  const soFar = ({ userId, answers, lifelines }: Play & { userId: Id }): Contender => ({
    userId,
    answers: answers.filter(({ at }) => at <= now),
    lifelines,
  });
  const players = world.quizzes.entries.get(quiz._id) ?? [];
  return [...players, ...rivalsOf(world, quiz, now)]
    .map(soFar)
    .filter(({ answers }) => answers.length > 0);
};

/** The question that ended a knockout before the last one could, as far as is known at `now`. */
export const endingIndex = (quiz: Quiz, contenders: Contender[], now: number) => {
  if (!kinds[quiz.kind].endsWithMistake) return undefined;
  const count = quiz.questionIds.length;
  // The next question is asked for a second before this one ends.
  const isOver = (_: Id, index: number) => now >= questionEnd(quiz, index) - 1000;
  return knockoutEnd(contenders, {
    winnersAtMost: winnersAtMost(quiz.prizes),
    overCount: quiz.questionIds.filter(isOver).length,
    count,
  });
};

/** The board, best first: as it is at `now`, or as it was after one question. */
export const standingsOf = (
  world: World,
  quiz: Quiz,
  now: number,
  upTo = quiz.questionIds.length - 1,
): Standing[] => {
  const contenders = contendersOf(world, quiz, now);
  const last = Math.min(endingIndex(quiz, contenders, now) ?? upTo, upTo);
  return kinds[quiz.kind].rank(contenders, last);
};

/** What a place on the board wins, from the pool of the places that were taken. */
export const prizeAt = (world: World, quiz: Quiz, rank: number, { isOut }: Standing): Prize => {
  if (isOut) return noPrize;
  const { places: of, prizes } = quiz;
  const taken = registeredIds(world, quiz, quiz.startsAt).length;
  return prizeFor(prizes, rank, of === undefined ? undefined : { taken, of });
};
