import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { getResponseQuiz } from '../../rules/responseQuiz';
import { ResponseViewUI } from './ResponseViewUI';

async function findResponse(mcqId: string) {
  const reply = await prizedQuizService.getMCQUserResponseDetails(mcqId);
  // Whoever did not take part may see the solutions too, under another status.
  const hasUserResponded = reply.status === statusString.success;
  return withData(reply, (detail) => getResponseQuiz(detail, hasUserResponded));
}

/** A finished quiz, question by question, with the player's answers. */
export function ResponseViewController() {
  const { mcqId = '' } = useScreenData(routes.responseQuizzes);
  const response = useLoaded({ key: mcqId, load: () => findResponse(mcqId) });
  return <ResponseViewUI response={response} onBackPress={() => navigation.pop()} />;
}
