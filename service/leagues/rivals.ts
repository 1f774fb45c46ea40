/*
 * Works out when simulated players join a league and what they answer in it. All variation comes
 * from `chance`, and each answer is made by `rivalAnswer`. The plays are flattened into one list
 * of answers, without a record for each category.
 */
import { second } from '../core/times';
import { rivalAnswer, type Chance, type RivalPlayer } from '../quizzes/crowd/rivals';
import { questionSheet } from '../quizzes/questionSheet';
import type { Play, Quiz } from '../quizzes/state';
import { isLeague } from './league';

/** People of the world join over the whole time, though nobody at the very end. */
export const joinsLeague = ({ opensAt, endsAt }: Quiz, chance: Chance) =>
  opensAt + (endsAt - opensAt) * 0.8 * chance();

/** Some of the categories, one after the other until the league ends. */
export const playsLeague = (quiz: Quiz, rival: RivalPlayer): Play => {
  if (!isLeague(quiz)) return { answers: [], lifelines: [] };
  const { chance, registersAt } = rival;
  const { categories, playsAllowed, questions } = quiz.league;
  // With a chance of 0.5 and five plays allowed, 2.5 is rounded up to 3.
  const count = Math.ceil(chance() * Math.min(playsAllowed, categories.length));
  const first = Math.floor(chance() * categories.length);
  const from = Math.max(registersAt, quiz.startsAt);
  const last = quiz.endsAt - questions * quiz.secondsPerQuestion * second;
  const answers = Array.from({ length: count }, (_, turn) => {
    // Wraps around the list: of seven categories, a first of 5 gives 5, 6, 0. The count never
    // exceeds the list, so none comes twice.
    const category = categories[(first + turn) % categories.length];
    const sheet = questionSheet({ count: questions, category, turn: Math.floor(chance() * 1000) });
    // Splits the time into equal slots with one start in each. For three plays in 300 minutes,
    // turn 1 with a chance of 0.5 starts at minute 150.
    const startsAt = from + ((last - from) * (turn + chance())) / count;
    const play = { ...quiz, ...sheet, startsAt };
    return sheet.questionIds.map((_id, index) => rivalAnswer(play, index, rival));
  });
  return { answers: answers.flat(), lifelines: [] };
};
