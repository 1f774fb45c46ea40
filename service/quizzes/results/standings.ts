import type { World } from '../../areas';
import type { Id } from '../../core/records';
import { rivalsOf } from '../crowd/rivals';
import { entriesOf, registeredIds } from '../entries';
import { kinds } from '../kinds';
import { noPrize, prizeFor, winnersAtMost, type Prize } from '../rules/prizes';
import { questionEnd } from '../rules/questionTimes';
import { knockoutEnd, type Contender, type Standing } from '../rules/ranking';
import type { Play, Quiz } from '../state';

type Taker = Play & { userId: Id; leaguePlays?: Play[] };

/** Everybody who has answered by `now`, with what they have answered by then. */
export const contendersOf = (world: World, quiz: Quiz, now: number): Contender[] => {
  const soFar = ({ userId, leaguePlays = [], ...play }: Taker): Contender => {
    const plays = [play, ...leaguePlays];
    return {
      userId,
      answers: plays.flatMap(({ answers }) => answers).filter(({ at }) => at <= now),
      lifelines: plays.flatMap(({ lifelines }) => lifelines),
    };
  };
  return [...entriesOf(world, quiz._id), ...rivalsOf(world, quiz, now)]
    .map(soFar)
    .filter(({ answers }) => answers.length > 0);
};

/** How many questions are over. The next one is asked for a second before the last one ends. */
const overCount = (quiz: Quiz, now: number) =>
  quiz.questionIds.filter((_, index) => now >= questionEnd(quiz, index) - 1000).length;

/** The question that ended a knockout, as far as is known at `now`. */
export const endingIndex = (quiz: Quiz, contenders: Contender[], now: number) =>
  kinds[quiz.kind].endsWithMistake
    ? knockoutEnd(contenders, {
        winnersAtMost: winnersAtMost(quiz.prizes),
        overCount: overCount(quiz, now),
        count: quiz.questionIds.length,
      })
    : undefined;

/** The board, best first: as it is at `now`, or as it was after the question `upTo`. */
export const standingsOf = (world: World, quiz: Quiz, now: number, upTo?: number): Standing[] => {
  const contenders = contendersOf(world, quiz, now);
  const { endsWithMistake, rank } = kinds[quiz.kind];
  if (!endsWithMistake) return rank(contenders, upTo ?? Infinity);
  const last = endingIndex(quiz, contenders, now) ?? Infinity;
  // On a question that is still running nobody is out for not having answered yet.
  return rank(contenders, Math.min(last, upTo ?? Math.max(overCount(quiz, now) - 1, 0)));
};

/** What a place on the board wins, from the pool of the places that were taken. */
export const prizeAt = (world: World, quiz: Quiz, rank: number, { isOut }: Standing): Prize => {
  if (isOut) return noPrize;
  const { places: of, prizes } = quiz;
  const taken = registeredIds(world, quiz, quiz.endsAt).length;
  return prizeFor(prizes, rank, of === undefined ? undefined : { taken, of });
};
