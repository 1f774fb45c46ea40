import type { World } from '../areas';
import type { Id } from '../core/records';
import type { GameType } from './families';
import { levelsOf } from './library';
import type { GameLevel } from './readLevels';
import type { Progress, Run } from './state';

const keyOf = (userId: Id, type: GameType) => `${userId} ${type}`;

export const progressOf = ({ games }: World, userId: Id, type: GameType): Progress => {
  const key = keyOf(userId, type);
  const known = games.progress.get(key);
  if (known) return known;
  const fresh = { quizLevel: 1, runs: {} };
  games.progress.set(key, fresh);
  return fresh;
};

export const forgetGames = (world: World, userId: Id) => {
  for (const key of [...world.games.progress.keys()]) {
    if (key.startsWith(`${userId} `)) world.games.progress.delete(key);
  }
};

export const runOf = (progress: Progress, level: GameLevel): Run | undefined =>
  progress.runs[level.quizLevel];

/** Opens the level; one that is open stays as it is. True or false begins anew once all is answered. */
export const openRun = (progress: Progress, type: GameType, level: GameLevel): Run => {
  const known = runOf(progress, level);
  const isOver = known?.answered.length === level.questions.length;
  if (known && !(isOver && type === 'true_and_false')) return known;
  const fresh = { answered: [], right: [], lifelines: [] };
  progress.runs[level.quizLevel] = fresh;
  return fresh;
};

/** The level that the player is on; after the last one there is nothing in it. */
export const currentLevelInfo = (progress: Progress, type: GameType) => {
  const { quizLevel } = progress;
  const level = levelsOf(type)[quizLevel - 1];
  const run = level && runOf(progress, level);
  return {
    quizLevel,
    correctAnswerCount: run?.right.length ?? 0,
    responseLength: run?.answered.length ?? 0,
    questionCount: level?.questions.length ?? 0,
  };
};
