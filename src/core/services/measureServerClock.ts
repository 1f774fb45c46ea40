import { serverClock } from '@/core/kit/serverClock';
import { connection } from '@/platform/connection';
import { environment } from '@/platform/environment';
import { askAgain } from './askAgain';
import { doGetOnce, getAuthHeader } from './http';
import type { Iso } from './records/common';

const url = `${environment.SOCIAL_URL}home/com/currentdate/get`;

const measure = () =>
  serverClock.measure(async () => {
    const { data } = await doGetOnce<{ currentDate: Iso }>(url, getAuthHeader().headers);
    return data && Date.parse(data.currentDate);
  });

/**
 * For whoever waits for the service's time: resolves once it is known. It is asked for until then, as long as it is
 * wanted, however often they call.
 */
export function createTimeQuestion(isWanted: () => boolean) {
  let asking: Promise<unknown> | undefined;
  return () =>
    (asking ??= askAgain(measure, {
      isWanted: () => !serverClock.isMeasured() && isWanted(),
      isAnswer: Boolean,
    }).finally(() => (asking = undefined)));
}

const askForGood = createTimeQuestion(() => true);
let isFollowed = false;

/**
 * Sets `serverClock` by the quiz service, and from then on again at every return to the app. Resolves with whether
 * there was an answer; without one it goes on until the time is known.
 */
export function measureServerClock(): Promise<boolean> {
  if (!isFollowed) connection.onReturn(() => void measureServerClock());
  isFollowed = true;
  const measured = measure();
  void askForGood();
  return measured;
}
