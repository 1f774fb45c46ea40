import { serverClock } from '@/core/kit/serverClock';
import { prizedQuizService } from './prizedQuizService';

/** Sets `serverClock` by the quiz service. For the start, the return to the app and each lobby. */
export const measureServerClock = (): Promise<boolean> =>
  serverClock.measure(async () => {
    const { data } = await prizedQuizService.getServerTime();
    return data && Date.parse(data.currentDate);
  });
