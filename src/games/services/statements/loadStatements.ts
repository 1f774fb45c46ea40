import { statusString } from '@/core/config/statusString';
import { withData, type ApiResponse } from '@/core/services/http';
import { trueOrFalse } from '../families';
import type { LevelRef, GameQuestion } from '../gameService';
import { loadLevel, saveVisitorAnswer } from '../levels';
import { countRun, isForVisitors, nameLevel, openLevelSlice } from '../openLevel';
import { openPaidHelp } from '../paidHelp';

/** By the service for a player, by the phone for a visitor. */
export const isAnswered = ({ userResponse }: GameQuestion) =>
  Boolean(userResponse?.questionId || userResponse?.isAttempted);

async function beginAnew(
  level: LevelRef,
  questions: readonly GameQuestion[],
): Promise<ApiResponse> {
  if (!isForVisitors(level.quizId)) {
    // Before the service is asked: it may begin the level, and its reply get lost.
    countRun(level.quizId);
    await openPaidHelp().drop(...questions.map(({ questionId }) => questionId));
    return trueOrFalse.service.initiateLevel(level);
  }
  const forget = ({ questionId }: GameQuestion) =>
    saveVisitorAnswer(trueOrFalse, questionId, { isAnswerCorrect: false });
  await Promise.all(questions.map(forget));
  return { code: 200, status: statusString.success };
}

/** The statements of a level. One that was played to its end is played again. */
export async function loadStatements(
  level: LevelRef,
): Promise<ApiResponse<readonly GameQuestion[]>> {
  const { quizId, quizLevel } = level;
  const loaded = await loadLevel(trueOrFalse, { _id: quizId, quizLevel });
  // Whoever sends an answer sees there whether the level has begun.
  if (loaded.data) openLevelSlice.show({ ...loaded.data, name: nameLevel(trueOrFalse, quizId) });
  const reply = withData(loaded, ({ questions }) => questions);
  if (!reply.data?.length || !reply.data.every(isAnswered)) return reply;
  const begun = await beginAnew(level, reply.data);
  if (begun.status !== statusString.success) return begun as ApiResponse<never>;
  return { ...reply, data: reply.data.map((question) => ({ ...question, userResponse: {} })) };
}
