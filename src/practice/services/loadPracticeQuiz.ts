import { cryptoService } from '@/core/services/cipher';
import { withData, type ApiResponse } from '@/core/services/http';
import type { PracticeQuestion } from '@/core/services/records/practiceQuiz';
import { practiceQuizService, type PracticeQuizRequest } from './practiceQuizService';
import type { Playable } from './practiceRun';
import { isSynced } from './practiceSync';

/** Silence: the answers of the last visit have not arrived, so the service would tell an old story. */
const tooEarly: ApiResponse<never> = { code: 503, status: 'failure' };

/** A quiz with its questions in plain text. */
export async function loadPracticeQuiz(
  wanted: PracticeQuizRequest,
): Promise<ApiResponse<Playable>> {
  if (!(await isSynced(wanted.mcqId))) return tooEarly;
  const reply = await practiceQuizService.getMcqDetail(wanted);
  if (!reply.data) return withData(reply, () => undefined);
  const { questions: enciphered = '', ...quiz } = reply.data;
  // Whoever is through with it gets no questions any more, or needs none.
  const questions = enciphered
    ? await cryptoService.getDecryptedArray<PracticeQuestion>(enciphered, quiz.createdBy.userId)
    : [];
  // Not every detail counts them, and it takes the place of the record that the cards show.
  const questionCount = questions.length || quiz.questionCount;
  return withData(reply, () => ({ quiz: { ...quiz, questionCount }, questions }));
}
