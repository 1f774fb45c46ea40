import { useEffect, useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLatest } from '@/core/kit/useLatest';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { logger } from '@/core/services/logger';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { getResponseQuiz } from '../../rules/responseQuiz';
import { ResponseViewUI, type ShownResponse } from './ResponseViewUI';

async function findResponse(mcqId: string): Promise<ShownResponse> {
  try {
    const { status, data } = await prizedQuizService.getMCQUserResponseDetails(mcqId);
    // Whoever did not take part may see the solutions too, under another status.
    const hasUserResponded = status === statusString.success;
    if (data) return { phase: 'ready', quiz: getResponseQuiz(data, hasUserResponded) };
  } catch (error) {
    const place = 'ResponseViewController inside getMCQUserResponseDetails function';
    logger.log(`ERROR ::: found in ${place}`, error);
  }
  return { phase: 'failed' };
}

/** A finished quiz, question by question, with the player's answers. */
export function ResponseViewController() {
  const { mcqId = '' } = useScreenData<{ mcqId: string }>();
  // Another quiz on this screen starts anew.
  return <ResponseView key={mcqId} mcqId={mcqId} />;
}

function ResponseView({ mcqId }: { mcqId: string }) {
  const [response, setResponse] = useState<ShownResponse>({ phase: 'loading' });
  const [attempt, setAttempt] = useState(1);
  const getResponse = useLatest(findResponse);
  useEffect(() => {
    void getResponse(mcqId).then((found) => found && setResponse(found));
  }, [attempt, getResponse, mcqId]);
  const onRetry = () => {
    setResponse({ phase: 'loading' });
    setAttempt(attempt + 1);
  };
  return (
    <ResponseViewUI response={response} onRetry={onRetry} onBackPress={() => navigation.pop()} />
  );
}
