import { cryptoService } from '@/core/services/cipher';
import { withData, type ApiResponse } from '@/core/services/http';
import type { PracticeQuestion } from '@/core/services/records/practiceQuiz';
import { practiceAnswers } from './practiceAnswers';
import { practiceQuizService, type PracticeQuizRequest } from './practiceQuizService';
import type { Playable } from './practiceRun';

/** Answers of the last visit are still on their way: the service would send the quiz without them. */
const tooEarly: ApiResponse<never> = { code: 503, status: 'failure' };

/** A quiz with its questions in plain text. */
export async function loadPracticeQuiz(
  wanted: PracticeQuizRequest,
): Promise<ApiResponse<Playable>> {
  if (!(await practiceAnswers.haveArrived(wanted.mcqId))) return tooEarly;
  const reply = await practiceQuizService.getMcqDetail(wanted);
  if (!reply.data) return withData(reply, () => undefined);
  const { questions: enciphered = '', ...quiz } = reply.data;
  // The service sends no questions to a player who has finished the quiz.
  const questions = enciphered
    ? await cryptoService.getDecryptedArray<PracticeQuestion>(enciphered, quiz.createdBy.userId)
    : [];
  // Some replies lack the count, and cards that show this quiz need it.
  const questionCount = questions.length || quiz.questionCount;
  return withData(reply, () => ({ quiz: { ...quiz, questionCount }, questions }));
}
