import { cryptoService } from '@/core/services/cipher';
import { withData, type ApiResponse } from '@/core/services/http';
import type { Question } from '@/core/services/records/question';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { withResponse, type LiveQuiz } from '../rules/quizRecord';

/** A quiz with its questions, as registered players get it, and a place for the answers. */
export const loadLiveQuiz = async (mcqId: string): Promise<ApiResponse<LiveQuiz>> =>
  withData(await prizedQuizService.getQuizMinimalDetail<LiveQuiz>(mcqId), (quiz) =>
    withResponse(quiz, {}),
  );

const decipher = async (questions = '') =>
  questions ? cryptoService.getDecryptedArrayAES<Question>(questions) : [];

type Deciphered = Pick<LiveQuiz, 'decryptedQuestions' | 'decryptedFlipQuestions'>;

/** That takes a phone a while, and the quiz is read again and again. */
let last: ({ questions?: string } & Deciphered) | undefined;

/** Deciphers the questions that came with the quiz. They help out while the service is silent. */
export async function readQuestions(quiz: LiveQuiz): Promise<LiveQuiz> {
  const { questions, flipQuestions } = quiz;
  // None: the key may have come since they were read last.
  if (quiz.decryptedQuestions?.length) return quiz;
  if (!last?.decryptedQuestions?.length || last.questions !== questions) {
    const [decryptedQuestions, decryptedFlipQuestions] = await Promise.all([
      decipher(questions),
      decipher(flipQuestions),
    ]);
    last = { questions, decryptedQuestions, decryptedFlipQuestions };
  }
  return { ...quiz, ...last };
}
