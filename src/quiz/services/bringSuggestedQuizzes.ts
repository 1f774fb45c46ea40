import { withData, type ApiResponse } from '@/core/services/http';
import { listIn } from '@/core/services/listIn';
import { upToDate } from '@/core/services/upToDate';
import { quizShelf } from '@/core/store/quizShelf';
import { prizedQuizService } from './prizedQuizService';

/** What the service thinks that this player likes, into the store; without an answer it stays as it was. */
export async function bringSuggestedQuizzes(limit: number) {
  const reply = await upToDate(() => prizedQuizService.getAllSuggestedQuizzes({ limit }));
  // A visitor has none, without a request.
  const quizzes = listIn(withData(reply as ApiResponse<typeof reply.data>, (data) => data?.mcqs));
  if (quizzes) quizShelf('homeSuggested').show(quizzes);
  return reply;
}
