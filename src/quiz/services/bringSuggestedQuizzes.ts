import { normalizeArrayData } from '@/core/kit/lists';
import { withData, type ApiResponse } from '@/core/services/http';
import { listIn } from '@/core/services/listIn';
import { quizzesSlice } from '@/core/store/quizzes';
import { prizedQuizService } from './prizedQuizService';

/** What the service thinks that this player likes, into the store; without an answer it stays as it was. */
export async function bringSuggestedQuizzes(limit: number) {
  const reply = await prizedQuizService.getAllSuggestedQuizzes({ limit });
  // A visitor has none, without a request.
  const quizzes = listIn(withData(reply as ApiResponse<typeof reply.data>, (data) => data?.mcqs));
  if (quizzes) quizzesSlice.setHomeSuggested(normalizeArrayData(quizzes));
  return reply;
}
