import type { Moment } from '../../core/area';
import type { Id } from '../../core/records';
import { isSealed, seal } from '../../core/seal';
import { entriesOf } from '../entries';
import { kindOf } from '../kinds';
import type { Quiz } from '../state';

/** In each list, so that a hundred duels push no quiz out of a player's past. */
const keptForPlayer = 100;

/** Among the quizzes that are over, those that belong to somebody's past. */
export const historyIn = (moment: Moment, over: Quiz[]): Quiz[] => {
  const { world } = moment;
  const counts = new Map<string, number>();
  const placeFor = (userId: Id, list: string) => {
    const place = (counts.get(`${userId} ${list}`) ?? 0) + 1;
    counts.set(`${userId} ${list}`, place);
    return place;
  };
  const kept = new Set<Quiz>();
  for (const quiz of [...over].sort((one, other) => other.endsAt - one.endsAt)) {
    const { list } = kindOf(moment, quiz);
    for (const { userId } of entriesOf(world, quiz._id)) {
      const isHere = world.accounts.players.has(userId);
      if (isHere && placeFor(userId, list) <= keptForPlayer) kept.add(quiz);
    }
  }
  // Boards and certificate of an event count all of its quizzes.
  const events = new Set([...kept].flatMap(({ quizathonId }) => quizathonId ?? []));
  return over.filter((quiz) => kept.has(quiz) || events.has(quiz.quizathonId ?? ''));
};

/** Nothing changes in these any more. Feedback comes with entries of its own. */
export const sealHistory = ({ world: { quizzes } }: Moment, history: Quiz[]) => {
  for (const quiz of history) {
    const entries = quizzes.entries.get(quiz._id);
    // Copies, since a part of a quiz may belong to the plan of many.
    if (!isSealed(quiz)) quizzes.byId.set(quiz._id, seal(structuredClone(quiz)));
    if (entries && !isSealed(entries)) {
      quizzes.entries.set(quiz._id, seal(structuredClone(entries)));
    }
  }
};
