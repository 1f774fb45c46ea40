/*
 * Loads a game's ladder and, before handing on its levels, stores how far the player has come.
 */
import { withData, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { families, type SetType } from './families';
import { changeLevelInfo, loadPrepareLadder, type PrepareLevel } from './levelInfo';

/** The levels of a game. How far the player has come is in the store when it resolves. */
export async function loadLevels(type: SetType): Promise<ApiResponse<readonly PrepareLevel[]>> {
  // Must come before the request: the player may change while it runs, and the reply's progress
  // would go to the wrong one.
  const isSamePlayer = samePlayer();
  const reply = await loadPrepareLadder(type);
  return withData(reply, ({ quizzes, userCurrentLevelInfo: current }) => {
    if (current?.quizLevel && isSamePlayer()) {
      // Levels count from 1 and places from 0, so level 3 is at place 2.
      const level = quizzes?.[current.quizLevel - 1];
      // Only a family with `findRun` adjusts the run; others keep it as sent.
      const run = families[type].findRun?.(current, level?.questionCount) ?? current;
      changeLevelInfo(type, {
        currentQuizLevel: current.quizLevel,
        userCurrentLevelInfo: { ...run, participantCount: level?.participantCount ?? 0 },
      });
    }
    return quizzes?.length ? quizzes : undefined;
  });
}
