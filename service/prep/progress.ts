import type { World } from '../areas';
import type { Id } from '../core/records';
import { boughtSetsOf, lastOpenLevel, type SetType } from './sets';
import type { Progress, Run } from './state';

/** What all these games have: levels that are climbed one by one. */
export type PrepLevel = { _id: Id; quizLevel: number; questions: readonly { questionId: Id }[] };

export const progressOf = ({ prep }: World, userId: Id, type: SetType): Progress => {
  const key = `${userId} ${type}`;
  const known = prep.progress.get(key);
  if (known) return known;
  const fresh = { quizLevel: 1, runs: {} };
  prep.progress.set(key, fresh);
  return fresh;
};

export const forgetPrep = ({ prep }: World, userId: Id) => {
  for (const key of [...prep.progress.keys()]) {
    if (key.startsWith(`${userId} `)) prep.progress.delete(key);
  }
  prep.boughtSets.delete(userId);
};

export const runOf = (progress: Progress, { quizLevel }: PrepLevel): Run | undefined =>
  progress.runs[quizLevel];

/** What was done in the level before is forgotten. */
export const openRun = (progress: Progress, { quizLevel }: PrepLevel): Run => {
  const fresh = { answers: [], lifelines: [] };
  progress.runs[quizLevel] = fresh;
  return fresh;
};

export const countRight = ({ answers }: Run) => answers.filter(({ isRight }) => isRight).length;

/** Why a level cannot be played yet. */
export const findBar = (world: World, userId: Id, type: SetType, { quizLevel }: PrepLevel) => {
  if (quizLevel > progressOf(world, userId, type).quizLevel) return 'level_not_reached';
  return quizLevel > lastOpenLevel(world, userId, type) ? 'level_locked' : undefined;
};

/** People of the world play too: the higher the level, the fewer have seen it. */
const countParticipants = ({ quizzes, prep }: World, type: SetType, { quizLevel }: PrepLevel) => {
  const people = Math.floor(quizzes.people.length / quizLevel);
  const players = [...prep.progress].filter(
    ([key, { runs }]) => key.endsWith(` ${type}`) && quizLevel in runs,
  );
  return people + players.length;
};

/** The ladder of a game as its first screen reads it. */
export const showLadder = (
  world: World,
  userId: Id,
  type: SetType,
  levels: readonly PrepLevel[],
) => {
  const progress = progressOf(world, userId, type);
  const { quizLevel } = progress;
  // After the last level there is nothing in it.
  const level = levels[quizLevel - 1] as PrepLevel | undefined;
  const run = level && runOf(progress, level);
  return {
    quizzes: levels.map((one) => ({
      _id: one._id,
      quizLevel: one.quizLevel,
      questionCount: one.questions.length,
      participantCount: countParticipants(world, type, one),
    })),
    quizSetOrderDetails: boughtSetsOf(world, userId, type),
    userCurrentLevelInfo: {
      quizLevel,
      correctAnswerCount: run ? countRight(run) : 0,
      responseLength: run?.answers.length ?? 0,
      questionCount: level?.questions.length ?? 0,
    },
  };
};
