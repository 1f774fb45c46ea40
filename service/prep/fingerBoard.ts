import type { Moment } from '../core/area';
import { seededRandom } from '../core/ids';
import type { Id } from '../core/records';
import { peopleOf, skillOf } from '../quizzes/crowd/people';
import { fingerLevels, type FingerLevel } from './fingerLevels';
import { countRight, runOf } from './progress';

type Standing = { userId: Id; marks: number; seconds: number };

/** Of a question, in seconds. */
const ALLOWED = 60;

/** The same people are quick again and again; the higher the level, the fewer are there. */
const companyIn = (moment: Moment, { _id, quizLevel, questions }: FingerLevel): Standing[] => {
  const random = seededRandom(`fingers of ${_id}`);
  const people = peopleOf(moment);
  return people.slice(0, Math.floor(people.length / quizLevel)).map((userId) => {
    const skill = skillOf(userId);
    const marks = questions.filter(() => random() < 0.3 + 0.6 * skill).length;
    return { userId, marks, seconds: Math.round(marks * ALLOWED * (0.9 - 0.7 * skill)) };
  });
};

/** Who has put most in order in a level, and how quickly. */
export const fingerStandings = (moment: Moment, levelId: Id): Standing[] | undefined => {
  const level = fingerLevels.find(({ _id }) => _id === levelId);
  if (!level) return undefined;
  const players = [...moment.world.prep.progress].flatMap(([key, progress]) => {
    const [userId, type] = key.split(' ');
    const run = type === 'fastest_finger_first' ? runOf(progress, level) : undefined;
    if (!run) return [];
    // Without a time, it was answered at the last second.
    const taken = run.answers.map(({ timeTaken = ALLOWED }) => timeTaken);
    const seconds = Math.round(taken.reduce((sum, time) => sum + time, 0));
    return [{ userId, marks: countRight(run), seconds }];
  });
  return [...players, ...companyIn(moment, level)].sort(
    (one, other) => other.marks - one.marks || one.seconds - other.seconds,
  );
};
