import { serverClock } from '@/core/kit/serverClock';
import { connection } from '@/platform/connection';
import { environment } from '@/platform/environment';
import { doGetOnce, getAuthHeader } from './http';
import type { Iso } from './records/common';

const url = `${environment.SOCIAL_URL}home/com/currentdate/get`;

const measure = () =>
  serverClock.measure(async () => {
    const { data } = await doGetOnce<{ currentDate: Iso }>(url, getAuthHeader().headers);
    return data && Date.parse(data.currentDate);
  });

let isFollowed = false;

/** Sets `serverClock` by the quiz service, and from then on again at every return to the app. */
export function measureServerClock(): Promise<boolean> {
  if (!isFollowed) connection.onReturn(() => void measure());
  isFollowed = true;
  return measure();
}
