import { normalizeArrayData } from '@/core/kit/lists';
import { quizzesSlice } from '@/core/store/quizzes';
import { prizedQuizService } from './prizedQuizService';

/** What the service thinks that this player likes, into the store; without an answer it stays as it was. */
export async function bringSuggestedQuizzes(limit: number) {
  const reply = await prizedQuizService.getAllSuggestedQuizzes({ limit });
  const quizzes = reply.data?.mcqs;
  if (quizzes) quizzesSlice.setHomeSuggested(normalizeArrayData(quizzes));
  return reply;
}
