import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { newRequestKey } from '@/core/services/requestKey';
import { blankDraft, getQuizBody } from '../rules/quizDraft';
import { practiseQuizService } from './practiseQuizService';
import type { QuizDesk } from './quizDesk';

type Outcome = { mcqId: Id } | { failed: ApiResponse };

/** What is being published, also for an author who has left and come back. */
const underWay = new Map<QuizDesk, Promise<Outcome>>();

/**
 * Makes the quiz on the desk and opens it to everybody. A second try goes on where the first has stopped, so that
 * there is never a second quiz.
 */
export function publishQuiz(desk: QuizDesk): Promise<Outcome> {
  const outcome = underWay.get(desk) ?? publish(desk).finally(() => underWay.delete(desk));
  underWay.set(desk, outcome);
  return outcome;
}

async function publish(desk: QuizDesk): Promise<Outcome> {
  const { draft = blankDraft, publishing: earlier } = desk.get();
  const body = getQuizBody(draft);
  const content = JSON.stringify(body);
  let publishing = earlier?.content === content ? earlier : { content, key: newRequestKey() };
  // The app can be closed in the next instant.
  await desk.keepPublishing(publishing);
  if (!publishing.mcqId) {
    const made = await practiseQuizService.createPractiseQuiz(body, publishing.key);
    if (!made.data?._id) {
      // With the same key the service would only repeat its refusal.
      if (hasAnswered(made)) await desk.keepPublishing(undefined);
      return { failed: made };
    }
    publishing = { ...publishing, mcqId: made.data._id };
    await desk.keepPublishing(publishing);
  }
  const { mcqId = '' } = publishing;
  const opened = await practiseQuizService.makeQuizActive(mcqId);
  if (opened.status !== statusString.success) {
    // The service knows no such quiz: the next try makes it anew.
    if (opened.status === statusString.not_found && hasAnswered(opened)) {
      await desk.keepPublishing(undefined);
    }
    return { failed: opened };
  }
  // Whoever has left and come back may have written on.
  if (desk.get().draft === draft) await desk.clear();
  return { mcqId };
}
