import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { newMoneyKey } from '@/wallet/services/moneyHeaders';
import { getQuizBody, type QuizDraft } from '../rules/quizDraft';
import { practiseQuizService } from './practiseQuizService';
import type { Publishing } from './quizDesk';

type Outcome = { mcqId: Id } | { failed: ApiResponse };

/**
 * Makes the quiz and opens it to everybody. A second try goes on where the first has stopped, so that there
 * is never a second quiz; `keep` remembers how far it came.
 */
export async function publishQuiz(
  draft: QuizDraft,
  earlier: Publishing | undefined,
  keep: (publishing: Publishing | undefined) => unknown,
): Promise<Outcome> {
  const body = getQuizBody(draft);
  const content = JSON.stringify(body);
  let publishing = earlier?.content === content ? earlier : { content, key: newMoneyKey() };
  // The app can be closed in the next instant.
  await keep(publishing);
  if (!publishing.mcqId) {
    const made = await practiseQuizService.createPractiseQuiz(body, publishing.key);
    if (!made.data?._id) {
      // With the same key the service would only repeat its refusal.
      if (hasAnswered(made)) keep(undefined);
      return { failed: made };
    }
    publishing = { ...publishing, mcqId: made.data._id };
    keep(publishing);
  }
  const { mcqId = '' } = publishing;
  const opened = await practiseQuizService.makeQuizActive(mcqId);
  if (opened.status === statusString.success) return { mcqId };
  // The service knows no such quiz: the next try makes it anew.
  if (opened.status === statusString.not_found && hasAnswered(opened)) keep(undefined);
  return { failed: opened };
}
