import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { PERSISTENCE } from '@/core/services/askAgain';
import { measureServerClock } from '@/core/services/measureServerClock';

/** The clocks of the service's machines may differ by so much. */
export const LEEWAY = 2_000;

/** Now, by the clock that dates the rows of the histories. The phone's own may be hours off. */
export async function getServiceTime(): Promise<number> {
  if (!serverClock.isMeasured()) await within(PERSISTENCE, measureServerClock());
  return serverClock.now();
}
