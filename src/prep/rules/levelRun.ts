import type { LevelInfo } from '@/core/store/general';
import { kbcPrizeLevelInfo } from './prizeLadder';

type Run = LevelInfo['userCurrentLevelInfo'];

/** After a wrong answer, or past the highest rung, the level begins anew. */
export function restartIfOver(run: Run, questionCount = run.questionCount): Run {
  const { responseLength = 0, correctAnswerCount = 0 } = run;
  const isOver =
    responseLength >= kbcPrizeLevelInfo.length || responseLength !== correctAnswerCount;
  return isOver ? { ...run, correctAnswerCount: 0, responseLength: 0, questionCount } : run;
}
