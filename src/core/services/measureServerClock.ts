import { serverClock } from '@/core/kit/serverClock';
import { connection } from '@/platform/connection';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';

const measure = () =>
  serverClock.measure(async () => {
    const { data } = await prizedQuizService.getServerTime();
    return data && Date.parse(data.currentDate);
  });

let isFollowed = false;

/** Sets `serverClock` by the quiz service, and from then on again at every return to the app. */
export function measureServerClock(): Promise<boolean> {
  if (!isFollowed) connection.onReturn(() => void measure());
  isFollowed = true;
  return measure();
}
