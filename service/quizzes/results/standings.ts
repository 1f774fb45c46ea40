import type { Scene } from '../../core/area';
import { rivalsOf } from '../crowd/rivals';
import { entriesOf, registeredIds } from '../entries';
import { kindOf } from '../kinds';
import { filledPool, noPrize, prizeFor, winnersAtMost, type Prize } from '../rules/prizes';
import { questionEnd } from '../rules/questionTimes';
import { knockoutEnd, type Contender, type Standing } from '../rules/ranking';
import type { Quiz } from '../state';

/** Everybody who has answered by `now`, with what they have answered by then. */
export const contendersOf = (scene: Scene, quiz: Quiz): Contender[] => {
  const { playsOf } = kindOf(scene, quiz);
  const players = entriesOf(scene.world, quiz._id).map((entry) => {
    const plays = playsOf(entry);
    return {
      userId: entry.userId,
      answers: plays.flatMap(({ answers }) => answers),
      lifelines: plays.flatMap(({ lifelines }) => lifelines),
    };
  });
  return [...players, ...rivalsOf(scene, quiz)]
    .map(({ userId, answers, lifelines }) => ({
      userId,
      answers: answers.filter(({ at }) => at <= scene.now),
      lifelines,
    }))
    .filter(({ answers }) => answers.length > 0);
};

/** How many questions are over. The next one is asked for a second before the last one ends. */
const overCount = (quiz: Quiz, now: number) =>
  quiz.questionIds.filter((_, index) => now >= questionEnd(quiz, index) - 1000).length;

/** The question that ended a knockout, as far as is known at `now`. */
export const endingIndex = (scene: Scene, quiz: Quiz, contenders: Contender[]) =>
  kindOf(scene, quiz).endsWithMistake
    ? knockoutEnd(contenders, {
        winnersAtMost: winnersAtMost(quiz.prizes),
        overCount: overCount(quiz, scene.now),
        count: quiz.questionIds.length,
      })
    : undefined;

/** The board, best first: as it is at `now`, or as it was after the question `upTo`. */
export const standingsOf = (scene: Scene, quiz: Quiz, upTo?: number): Standing[] => {
  const contenders = contendersOf(scene, quiz);
  const { endsWithMistake, rank } = kindOf(scene, quiz);
  if (!endsWithMistake) return rank(contenders, upTo ?? Infinity);
  const last = endingIndex(scene, quiz, contenders) ?? Infinity;
  // On a question that is still running nobody is out for not having answered yet.
  return rank(contenders, Math.min(last, upTo ?? Math.max(overCount(quiz, scene.now) - 1, 0)));
};

const placesOf = (scene: Scene, quiz: Quiz) =>
  quiz.places === undefined
    ? undefined
    : { taken: registeredIds(scene, quiz).length, of: quiz.places };

/** The pool of the places that are taken by now. */
export const currentPool = (scene: Scene, quiz: Quiz) =>
  filledPool(quiz.prizes, placesOf(scene, quiz));

/** What a place on the board wins, from the pool of the places that were taken. */
export const prizeAt = (scene: Scene, quiz: Quiz, rank: number, { isOut }: Standing): Prize =>
  isOut ? noPrize : prizeFor(quiz.prizes, rank, placesOf({ ...scene, now: quiz.endsAt }, quiz));
