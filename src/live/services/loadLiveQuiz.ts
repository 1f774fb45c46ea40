import { cryptoService } from '@/core/services/cipher';
import { withData, type ApiResponse } from '@/core/services/http';
import type { Question } from '@/core/services/records/question';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { withQuestions, type LiveQuiz } from '../rules/quizRecord';

const decipher = async (questions = '') =>
  questions ? cryptoService.getDecryptedArrayAES<Question>(questions) : [];

/** A quiz with all that its player needs, its questions deciphered. */
export async function loadLiveQuiz(mcqId: string): Promise<ApiResponse<LiveQuiz>> {
  const reply = await prizedQuizService.getQuizMinimalDetail<LiveQuiz>(mcqId);
  const { data } = reply;
  if (!data) return reply;
  const [questions, flipQuestions] = await Promise.all([
    decipher(data.questions),
    decipher(data.flipQuestions),
  ]);
  return withData(reply, () => withQuestions(data, questions, flipQuestions));
}
